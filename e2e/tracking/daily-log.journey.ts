import { strict as assert } from 'node:assert'

import { Home } from '@e2e/dashboard/pages/Home'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import {
  journey,
  leaveAndReturn,
  leaveApp,
  readMessage,
  returnToApp,
  stayAway,
} from '@e2e/support/journey'
import { DailyLog } from './pages/DailyLog'
import { VitalSigns } from './pages/VitalSigns'
import { readLogs, seedLogs } from './storedLogs'

const LATE = 2000

journey(
  'each day shows its own logs however late the answers come, and the tab begins at today',
  async ({ page, control, clock }) => {
    const log = await new DailyLog(page).open()
    await log.shows('FEELING', '70% in control')

    await control.fail({ path: 'current/logs', delay: LATE, times: 2 })
    const asked = page.waitForRequest(/startDate=2026-06-16/)
    const answered = page.waitForResponse(/startDate=2026-06-16/)
    await log.chooseDay('2026-06-16')
    await asked
    assert.equal(await log.row('FEELING').innerText(), 'How are you?')
    await log.chooseDay('2026-06-15')
    await log.shows('FEELING', '50% in control')
    await answered
    await page.waitForTimeout(300)
    assert.equal(await log.row('FEELING').innerText(), '50% in control')

    await log.open()
    await log.shows('FEELING', '70% in control')

    await clock.advanceTo('2026-06-18T07:00+01:00')
    await leaveAndReturn(page)
    await log.shows('FEELING', '80% in control')
  },
  {
    signedInAs: 'empty',
    prepare: (control) =>
      seedLogs(
        control,
        ['FEELING', '2026-06-15T23:50', { value: '0.50' }],
        ['FEELING', '2026-06-16T12:00', { value: '0.60' }],
        ['FEELING', '2026-06-17T00:10', { value: '0.70' }],
        ['FEELING', '2026-06-18T06:30', { value: '0.80' }],
      ),
  },
)

journey(
  'after a while away, an open form goes on with its day, and the list of another day gives way to today',
  async ({ page, control, clock }) => {
    const vitals = new VitalSigns(page)
    await vitals.dailyLog.open()
    await vitals.dailyLog.chooseDay('2026-06-16')
    await vitals.open('TEMPERATURE')
    await stayAway(page, clock, 16)
    await vitals.temperature().fill('37.2')
    await vitals.button(/^Time, 10:0\d on 16 Jun$/).waitFor()
    await vitals.press('Save')
    await vitals.listed(/37.2/)
    await vitals.shows('Tue, 16 June 2026')

    await stayAway(page, clock, 14)
    await vitals.shows('Tue, 16 June 2026')
    await stayAway(page, clock, 16)
    await vitals.shows('Wed, 17 June 2026')
    await vitals.press('Log your temperature')
    await vitals.button(/^Time, 10:4\d$/).waitFor()
    const [{ date }] = await readLogs(control)
    assert.match(date, /^2026-06-16T10:0/)
  },
  { signedInAs: 'empty' },
)

journey(
  'who is awake at midnight goes on logging on the new day',
  async ({ page, control, clock }) => {
    const log = await new DailyLog(page).open()
    await clock.advanceTo('2026-06-18T00:05+01:00')
    await page.getByTestId('track-date-2026-06-18').getByText('Today').waitFor()
    await log.row('FEELING').click()
    await page.getByRole('button', { name: 'Save and continue' }).click()
    await log.shows('FEELING', '50% in control')
    const [{ date }] = await readLogs(control)
    assert.equal(date.slice(0, 15), '2026-06-18T00:0')
  },
  { signedInAs: 'empty', startsAt: '2026-06-17T23:55+01:00' },
)

journey(
  'what another phone logs today shows on Home and on Track at the next return',
  async ({ page, control }) => {
    const home = await new Home(page).open()
    const log = await new DailyLog(page).open()
    await log.shows('TEMPERATURE', 'Temperature')

    await leaveApp(page)
    await seedLogs(control, ['TEMPERATURE', '2026-06-17T09:00', { value: '37.2' }])
    await returnToApp(page)
    await log.shows('TEMPERATURE', '37.2°C latest log')

    await seedLogs(control, ['FEELING', '2026-06-17T09:10', { value: '0.70' }])
    await home.open()
    await page.getByText('70% in control').waitFor()
    await log.open()
    await log.shows('FEELING', '70% in control')
  },
  { signedInAs: 'empty' },
)

journey(
  'what another phone logs on a day that began on another tab shows on Track',
  async ({ page, control, clock }) => {
    const log = await new DailyLog(page).open()
    await DailySchedule.open(page)
    await clock.advanceTo('2026-06-18T08:00+01:00')
    await leaveAndReturn(page)
    await new DailySchedule(page).restsOn('Today18Jun')
    await readMessage(page)
    await seedLogs(control, ['TEMPERATURE', '2026-06-18T14:00', { value: '38.4' }])
    await clock.advanceTo('2026-06-18T18:00+01:00')
    await leaveAndReturn(page)
    await log.open()
    await log.shows('TEMPERATURE', '38.4°C latest log')
  },
  { signedInAs: 'empty' },
)

journey(
  'a patient chooses what to track, and finds the choice again',
  async ({ page, reopen }) => {
    const always = ['Symptoms', 'Temperature', 'How are you?', 'Activities\nSteps not connected']
    const log = await new DailyLog(page).open()
    assert.deepEqual(await log.rowTexts(), always)

    await log.customise()
    assert.equal(await page.getByRole('switch').count(), 3)
    const turn = (name: string) => page.getByRole('switch', { name }).click()
    for (const name of ['Blood pressure', 'Sleep', 'Weight']) await turn(name)
    await readMessage(page)
    await turn('Sleep')
    await page.getByRole('button', { name: 'Save', exact: true }).click()
    await log.shows('WEIGHT', '72.5 kg')
    await page.getByRole('button', { name: 'Weight 72.5 kg' }).waitFor()

    const again = await new DailyLog(await reopen()).open()
    await again.shows('WEIGHT', '72.5 kg')
    assert.deepEqual(await again.rowTexts(), [...always, '72.5 kg', 'Blood pressure'])
  },
  {
    signedInAs: 'empty',
    prepare: (control) => seedLogs(control, ['WEIGHT', '2026-06-17T07:30', { value: '72.5' }]),
  },
)
