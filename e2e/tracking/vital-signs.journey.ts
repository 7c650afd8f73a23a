import { strict as assert } from 'node:assert'

import type { Control } from '@e2e/support/Control'
import { journey, leaveAndReturn, leaveApp } from '@e2e/support/journey'
import { VitalSigns } from './pages/VitalSigns'
import { readLogs, seedLogs } from './storedLogs'

const tracksAll = {
  log: { selectedLogTypes: { SYMPTOMS: true, WEIGHT: true, SLEEP: true, BLOOD_PRESSURE: true } },
}

const savedLogs = async (control: Control) =>
  (await readLogs(control)).map(({ date, data }) => [date.slice(0, 16), data])

journey(
  'a fever logged by holding plus warns, and its row stays red in Fahrenheit',
  async ({ page, control }) => {
    const vitals = new VitalSigns(page)
    await vitals.dailyLog.open()
    await vitals.open('TEMPERATURE')
    await vitals.temperature().fill('45,1')
    await vitals.shows('Please add a valid temperature reading.')
    assert.equal(await vitals.button('Save').isEnabled(), false)
    await vitals.button('Decrease').press('Enter')
    assert.equal(await vitals.temperature().inputValue(), '45.0')

    await vitals.temperature().fill('37.7')
    await vitals.holdPlusUntil(/^3[89]/)
    await vitals.pick('Time', '00:15')
    await vitals.type('Notes (optional)', 'Shivery')
    const fever = await vitals.temperature().inputValue()
    await vitals.press('Save')
    await vitals.shows('You have logged high temperature.')
    await vitals.answer('I understand')
    const redRow = page.getByTestId(`${fever}-Shivery-#D93912`)
    await redRow.getByText(`${fever} °C`).waitFor()
    assert.deepEqual(await savedLogs(control), [
      ['2026-06-17T00:15', { value: fever, notes: 'Shivery', unit: 'celsius' }],
    ])

    await vitals.press('Log your temperature')
    assert.equal(await vitals.temperature().inputValue(), '37')
    await vitals.changeUnit('Temperature', 'Fahrenheit (°F)')
    await vitals.shows('°F')
    assert.equal(await vitals.temperature().inputValue(), '98.6')
    await vitals.temperature().click()
    // The press selects the old value, a moment after it.
    await page.waitForFunction(() => getSelection()?.toString() === '98.6')
    await page.keyboard.type('1004')
    await vitals.temperature().blur()
    await vitals.shows('Please add a valid temperature reading.')
    assert.equal(await vitals.temperature().inputValue(), '1004')
    assert.equal(await vitals.button('Save').isEnabled(), false)
    await vitals.temperature().fill('98.6')
    await vitals.press('Save')
    await page.getByTestId('98.6--#A20067').waitFor()
    await redRow.getByText(/^10\d\.\d °F$/).waitFor()
  },
  { signedInAs: 'empty' },
)

journey(
  'the first fever is warned of before anything is offered, and again if the app was closed there',
  async ({ page, reopen }) => {
    const vitals = new VitalSigns(page)
    await vitals.dailyLog.open()
    await vitals.open('TEMPERATURE')
    await vitals.temperature().fill('39.5')
    await vitals.press('Save')
    await vitals.shows('You have logged high temperature.')

    const later = new VitalSigns(await reopen())
    await later.shows('You have logged high temperature.')
    await later.answer('I understand')
  },
  { signedInAs: 'empty', stored: { log: { lastLog: null } } },
)

journey(
  'a fever is warned of at the next start if the phone ended the app before the answer came',
  async ({ page, reopen }) => {
    const vitals = new VitalSigns(page)
    await vitals.dailyLog.open()
    await vitals.open('TEMPERATURE')
    await vitals.temperature().fill('39.5')
    await page.route('**/api/v1/logs', () => {})
    await Promise.all([page.waitForRequest('**/api/v1/logs'), vitals.press('Save')])
    await leaveApp(page)

    const later = new VitalSigns(await reopen())
    await later.shows('High temperature')
    await later.answer('I understand')
    const afterwards = new VitalSigns(await reopen())
    await afterwards.dailyLog.open()
    assert.equal(await afterwards.button('I understand').count(), 0)
  },
  { signedInAs: 'empty' },
)

journey(
  'a fever whose answer was lost is there once, and warned of',
  async ({ page, control }) => {
    const vitals = new VitalSigns(page)
    await vitals.dailyLog.open()
    await vitals.open('TEMPERATURE')
    await vitals.temperature().fill('39.5')
    await control.fail({ path: 'api/v1/logs', status: 504, times: 1, isCarriedOut: true })
    await vitals.press('Save')
    await vitals.shows('You have logged high temperature.')
    await vitals.answer('I understand')
    await vitals.listed(/39.5 °C/)
    assert.equal((await savedLogs(control)).length, 1)
  },
  { signedInAs: 'empty' },
)

journey(
  'a fever that cannot be saved is warned of all the same, and stays in its form',
  async ({ page, control }) => {
    const vitals = new VitalSigns(page)
    await vitals.dailyLog.open()
    await vitals.open('TEMPERATURE')
    await vitals.temperature().fill('39.5')
    await control.fail({ path: 'api/v1/logs', method: 'POST', status: 500, times: 1 })
    await vitals.press('Save')
    await vitals.shows('High temperature')
    await vitals.shows('This may not have been saved yet. Please check your log.')
    await vitals.answer('I understand')
    assert.equal(await vitals.temperature().inputValue(), '39.5')
    await vitals.press('Save')
    await vitals.shows('You have logged high temperature.')
    await vitals.answer('I understand')
    await vitals.listed(/39.5 °C/)
  },
  { signedInAs: 'empty' },
)

journey(
  'a reading is of the moment at which it was entered, though its form lay open over night',
  async ({ page, control, clock }) => {
    const vitals = new VitalSigns(page)
    await vitals.dailyLog.open()
    await vitals.open('TEMPERATURE')
    await clock.advanceTo('2026-06-18T07:30+01:00')
    await leaveAndReturn(page)
    await vitals.temperature().fill('37.2')
    await vitals.press('Save')
    await vitals.listed(/37.2/)
    await vitals.backToLogs()

    await vitals.open('BLOOD_PRESSURE')
    await clock.advanceTo('2026-06-18T12:45+01:00')
    await vitals.input('systolic').fill('120')
    await vitals.input('diastolic').fill('80')
    await vitals.press('Save')
    await vitals.listed(/120/)
    assert.deepEqual(
      (await readLogs(control)).map(({ date }) => date.slice(0, 13)),
      ['2026-06-18T12', '2026-06-18T07'],
    )
  },
  { signedInAs: 'empty', stored: tracksAll, startsAt: '2026-06-17T23:50+01:00' },
)

journey(
  'what was entered last evening and saved in the morning is of last evening, and the next reading is of now',
  async ({ page, control, clock }) => {
    const vitals = new VitalSigns(page)
    await vitals.dailyLog.open()
    await vitals.open('TEMPERATURE')
    await vitals.temperature().fill('37')
    await control.fail({ path: 'api/v1/logs', method: 'POST', status: 400, times: 1 })
    await vitals.press('Save')
    await vitals.isRefused(/Oops|Sorry/)
    await vitals.temperature().focus()
    await clock.advanceTo('2026-06-18T08:00+01:00')
    await leaveAndReturn(page)
    await vitals.button('Time, 23:50 on 17 Jun').waitFor()
    await vitals.press('Save')
    await vitals.listed(/^23:50/)
    await vitals.shows('Wed, 17 June 2026')

    await vitals.press('Log your temperature today')
    await vitals.temperature().fill('37.4')
    await vitals.press('Save')
    await vitals.listed(/^08:0\d/)
    await vitals.shows('Your temperature logs today')
    await vitals.backToLogs()

    await vitals.dailyLog.chooseDay('2026-06-17')
    await vitals.open('WEIGHT')
    await vitals.type('Weight', '72')
    await vitals.pick('Time', '19:30')
    await clock.advanceTo('2026-06-19T08:00+01:00')
    await leaveAndReturn(page)
    await vitals.button('Time, 19:30 on 17 Jun').waitFor()
    await vitals.press('Save')
    await vitals.listed(/^19:30/)
    await vitals.backToLogs()
    await vitals.dailyLog.shows('WEIGHT', 'Weight')
    await vitals.open('BLOOD_PRESSURE')
    await vitals.type('Higher number', '120')
    await vitals.type('Lower number', '80')
    await vitals.press('Save')
    await vitals.listed(/^08:0\d/)
    assert.deepEqual(
      (await readLogs(control)).map(({ date }) => date.slice(0, 15)),
      ['2026-06-19T08:0', '2026-06-18T08:0', '2026-06-17T23:5', '2026-06-17T19:3'],
    )
  },
  { signedInAs: 'empty', stored: tracksAll, startsAt: '2026-06-17T23:50+01:00' },
)

journey(
  'a fever typed last evening is of this morning once it gets the time of this morning',
  async ({ page, control, clock }) => {
    const vitals = new VitalSigns(page)
    await vitals.dailyLog.open()
    await vitals.open('TEMPERATURE')
    await vitals.temperature().fill('38.5')
    await clock.advanceTo('2026-06-18T07:30+01:00')
    await leaveAndReturn(page)
    await vitals.button('Time, 21:00 on 17 Jun').waitFor()
    await vitals.pick('Time', '07:20')
    await vitals.press('Save')
    await vitals.answer('I understand')
    assert.equal((await savedLogs(control))[0][0], '2026-06-18T07:20')
  },
  { signedInAs: 'empty', startsAt: '2026-06-17T21:00+01:00' },
)

journey(
  'weights are logged in kilograms and in stones on an earlier day, and one is deleted',
  async ({ page, control }) => {
    const vitals = new VitalSigns(page)
    await (await vitals.dailyLog.open()).chooseDay('2026-06-16')
    await vitals.open('WEIGHT')
    await vitals.type('Weight', '72,55')
    await vitals.shows('One decimal only')
    assert.equal(await vitals.input('weightInput').inputValue(), '72.55')
    await vitals.type('Weight', ' 72,5')
    await vitals.pick('Time', '23:30')
    await control.fail({ path: 'api/v1/logs', status: 400, times: 1 })
    await vitals.press('Save')
    await vitals.isRefused(/Oops|Sorry/)
    await vitals.press('Save')
    await vitals.listed(/^23:3072.5 kg$/)

    await vitals.press('Log your weight')
    assert.equal(await vitals.input('weightInput').inputValue(), '')
    await vitals.changeUnit('Weight', 'Stones (st, lbs)')
    await vitals.type('Stones', '10')
    await vitals.type('lbs', '14')
    await vitals.shows("Can't be greater than 13")
    await vitals.type('lbs', '13')
    await vitals.pick('Time', '07:00')
    await vitals.press('Save')
    await vitals.listed(/^07:0010st 13lbs$/)
    await vitals.listed(/^23:3011st 6lbs$/)

    await vitals.press('Delete log: 23:30')
    await vitals.answer('Yes, delete this log')
    await vitals.button('Delete log: 23:30').waitFor({ state: 'detached' })
    assert.deepEqual(await savedLogs(control), [
      ['2026-06-16T07:00', { value: 153, unit: 'stones' }],
    ])
  },
  { signedInAs: 'empty', stored: tracksAll },
)

journey(
  'a log whose deletion got no answer is looked up, and is gone',
  async ({ page, control }) => {
    const vitals = new VitalSigns(page)
    await vitals.dailyLog.open()
    await vitals.dailyLog.shows('TEMPERATURE', '37.2°C latest log')
    await vitals.open('TEMPERATURE')
    await control.fail({ method: 'DELETE', path: '', status: 504, times: 1, isCarriedOut: true })
    await vitals.press('Delete log: 07:30')
    await vitals.answer('Yes, delete this log')
    await vitals.isRefused(/we don’t know whether this worked/)
    await vitals.button('Delete log: 07:30').waitFor({ state: 'detached' })
  },
  {
    signedInAs: 'empty',
    prepare: (control) => seedLogs(control, ['TEMPERATURE', '2026-06-17T07:30', { value: '37.2' }]),
  },
)

journey(
  'an impossible night and swapped blood pressures are refused in words, and can be put right',
  async ({ page, control }) => {
    const vitals = new VitalSigns(page)
    await vitals.dailyLog.open()
    await vitals.open('SLEEP')
    await vitals.input('mood-0.25').click()
    await vitals.pick('Wake time', '07:30')
    await vitals.pick('Sleep start', '2026-06-15')
    await vitals.press('Save')
    await vitals.isRefused("Sorry, you can't log more than 24 hours of sleep at a time.")
    await vitals.pick('Sleep start', '2026-06-16')
    await vitals.press('Save')
    await vitals.answer('No, thank you')
    await vitals.listed(/^9h 30min22:00 - 07:30$/)
    await vitals.backToLogs()

    await vitals.open('BLOOD_PRESSURE')
    await vitals.type('Higher number', '85')
    await vitals.type('Lower number', '140')
    await vitals.pick('Time', '09:00')
    await vitals.button('Save').dblclick()
    await vitals.isRefused(/the higher number must be greater than the lower number/)
    assert.equal(await page.getByText('Low blood pressure').count(), 0)
    assert.equal(await vitals.input('diastolic').inputValue(), '140')
    await vitals.type('Higher number', '140')
    await vitals.type('Lower number', '85')
    await vitals.press('Save')
    await vitals.shows('You have logged high blood pressure')
    await vitals.answer('I understand')
    await page.getByTestId('140/85-red').waitFor()

    const night = { bedTime: '2026-06-16T21:00:00.000Z', wakeupTime: '2026-06-17T06:30:00.000Z' }
    assert.deepEqual(await savedLogs(control), [
      ['2026-06-17T09:00', { systolic: '140', diastolic: '85' }],
      ['2026-06-17T07:30', { ...night, wakeupFeeling: 0.25 }],
    ])
  },
  { signedInAs: 'empty', stored: tracksAll },
)
