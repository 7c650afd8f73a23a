import { screen } from '@testing-library/react-native'

import { Route } from '@/core/navigation/routes'
import { toWallTime } from '@/core/time/wallTime'
import { setSelectedLogDate } from '@/tracking/log/actions'
import { patients } from '@backend/accounts/patients'
import type { Account } from '@backend/core/state'
import type { Control } from '@e2e/support/Control'
import { readLogs } from '@e2e/tracking/storedLogs'
import {
  arriveAt,
  goTo,
  leaveAndReturn,
  press,
  pressTestId,
  see,
  type,
  wait,
} from '@walks/support/person'
import { lookAtDate, pickDate } from '@walks/support/pickDate'
import { walk } from '@walks/support/walk'

const { email } = patients.empty
const TEMPERATURE = 'What is your temperature?'

const patientWith = (record: Partial<Account['record']>) => ({
  signedInAs: 'empty' as const,
  prepare: (control: Control) => control.changeAccount(email, { record: { email, ...record } }),
})

async function answer(button: string) {
  await press(button)
  await wait(1000)
}

async function comeBackAt(moment: string) {
  jest.setSystemTime(new Date(moment))
  await leaveAndReturn()
  await wait()
}

const saveButton = () => screen.getByRole('button', { name: 'Save' })
const shownWarning = () => ['low', 'high'].find((level) => screen.queryByText(level))

for (const [temperatureUnit, readings] of [
  ['celsius', ['36', '36.1', '37.4', '37.5']],
  ['fahrenheit', ['96.8', '96.9', '99.4', '99.5']],
] as const) {
  walk(
    `a temperature in ${temperatureUnit} warns from each line outwards`,
    async () => {
      const warnings = []
      for (const reading of readings) {
        await goTo(Route.LogTemperature)
        await type(TEMPERATURE, reading)
        await answer('Save')
        await arriveAt(Route.TemperatureLogsList)
        warnings.push(shownWarning())
        if (shownWarning()) await answer('I understand')
      }
      expect(warnings).toEqual(['low', undefined, undefined, 'high'])
    },
    patientWith({ temperatureUnit }),
  )
}

walk(
  'a fever brings the note of a consented project, and abandoned notes wait for the next visit',
  async ({ control }) => {
    await goTo(Route.LogTemperature)
    await type('Notes (optional)', 'Shivery')
    await answer('Cancel')
    await goTo(Route.LogTemperature)
    await type(TEMPERATURE, '39')
    await answer('Save')
    await see('Note from Fever study:')
    expect(screen.queryByText(/not monitored/)).toBeNull()
    expect(await readLogs(control)).toMatchObject([{ data: { notes: 'Shivery' } }])
  },
  patientWith({ projects: [{ projectId: 'fever', name: 'Fever study', consentGiven: true }] }),
)

walk(
  'a weight saved before its decimal was typed is sent without the point',
  async ({ control }) => {
    await goTo(Route.LogWeight)
    await type('Weight', '72,')
    await answer('Save')
    await see('72.0 kg')
    expect(await readLogs(control)).toMatchObject([{ data: { value: '72' } }])
  },
  { signedInAs: 'empty' },
)

walk(
  'a weight in stones is logged for now when a time to come was picked',
  async ({ control }) => {
    await goTo(Route.LogWeight)
    await type('Stones', '10')
    await wait()
    expect(saveButton()).toBeDisabled()
    await type('lbs', '3')
    await pickDate('weightTimePicker', '2026-06-17T10:45-04:00')
    await screen.findByRole('button', { name: 'Time, 10:00' })
    await answer('Save')
    await see('10st 3lbs')
    expect((await readLogs(control))[0].date).toMatch(/^2026-06-17T10:00/)
  },
  patientWith({ weightUnit: 'stones' }),
)

walk(
  'a bad night is offered the course once, and belongs to the day of waking',
  async ({ control, dispatch }) => {
    await dispatch(setSelectedLogDate({ selectedDate: '2026-06-15' }))
    for (const reply of ['No, thank you', undefined]) {
      await goTo(Route.LogSleep)
      await pressTestId('mood-0.5')
      expect(saveButton()).toBeDisabled()
      await pickDate('sleepWakeUpTime', '2026-06-15T06:05-04:00')
      await answer('Save')
      if (reply) await answer(reply)
      await arriveAt(Route.SleepLogsList)
    }
    await see('8h 05min')
    const dates = (await readLogs(control)).map(({ date }) => date)
    expect(dates).toEqual(['2026-06-15T06:05:00.000Z', '2026-06-15T06:05:00.000Z'])
  },
  { signedInAs: 'empty' },
)

walk(
  'the course that was accepted opens once the night is saved, although the first save failed',
  async ({ control }) => {
    await goTo(Route.LogSleep)
    await pressTestId('mood-0.5')
    await pickDate('sleepWakeUpTime', '2026-06-17T06:05-04:00')
    await control.fail({ path: 'api/v1/logs', method: 'POST', status: 500, times: 1 })
    await answer('Save')
    await answer('Yes, please')
    await wait(1000)
    expect(await readLogs(control)).toEqual([])
    await answer('Save')
    await arriveAt(Route.CoursesStep)
    expect(await readLogs(control)).toHaveLength(1)
  },
  { signedInAs: 'empty' },
)

walk(
  'a new end date fills the wake time with the present one, and a good night is offered nothing',
  async () => {
    await goTo(Route.LogSleep)
    await pressTestId('mood-0.75')
    await pickDate('sleepEnd', '2026-06-16T00:00-04:00')
    await screen.findByRole('button', { name: 'Wake time, 10:00' })
    await answer('Save')
    await see("Sorry, you can't log negative amount of sleep hours.")
    await answer('Close')
    await pickDate('sleepEnd', '2026-06-17T00:00-04:00')
    await comeBackAt('2026-06-18T07:30')
    await answer('Save')
    await see('12h 00min')
    await see('Wed, 17 June 2026')
  },
  { signedInAs: 'empty' },
)

for (const [start, openedAt, pickedAt, bedTime, startDate] of [
  ['22:40', '17T22:35', '17T22:35', '17T22:40'],
  ['22:40', '17T22:35', '17T22:35', '17T22:40', '17T12:00'],
  ['00:30', '17T22:35', '18T00:25', '18T00:30'],
  ['00:30', '18T00:25', '18T00:25', '18T00:30'],
]) {
  walk(
    `a night from ${start}${startDate ? ', with its date,' : ''} begun at bedtime on the ${openedAt}, is last night's in the morning`,
    async ({ control }) => {
      await goTo(Route.LogSleep)
      await comeBackAt(`2026-06-${pickedAt}`)
      if (startDate) await pickDate('sleepStart', `2026-06-${startDate}`)
      await pickDate('sleepStartTime', `2026-06-17T${start}`)
      await comeBackAt('2026-06-18T07:30')
      await pickDate('sleepWakeUpTime', '2026-06-17T07:00')
      await pressTestId('mood-0.75')
      await answer('Save')
      await arriveAt(Route.SleepLogsList)
      const [{ data, date }] = await readLogs(control)
      expect([toWallTime(String(data.bedTime)), date]).toEqual([
        `2026-06-${bedTime}:00.000`,
        '2026-06-18T07:00:00.000Z',
      ])
    },
    { signedInAs: 'empty', startsAt: `2026-06-${openedAt}-04:00` },
  )
}

const wakeAt = (time: string) => pickDate('sleepWakeUpTime', `2026-06-18T${time}`)
const chooseMood = () => pressTestId('mood-0.75')

async function lookAtWakeTimeAtBedtime() {
  await pickDate('sleepStartTime', '2026-06-17T22:40')
  await lookAtDate('sleepWakeUpTime')
  await comeBackAt('2026-06-18T07:30')
}

for (const [what, startsAt, fillIn, night] of [
  [
    'whose wake time was only looked at in the evening',
    '17T22:35',
    async () => {
      await lookAtWakeTimeAtBedtime()
      await wakeAt('07:00')
      await chooseMood()
    },
    ['17T22:40', '18T07:00'],
  ],
  [
    'whose first day was picked in the evening, and whose mood comes before its wake time',
    '17T22:35',
    async () => {
      await pickDate('sleepStart', '2026-06-17T22:00')
      await lookAtWakeTimeAtBedtime()
      await chooseMood()
      await wakeAt('20:40')
      await wakeAt('07:00')
    },
    ['17T22:40', '18T07:00'],
  ],
  [
    'that is logged after midnight',
    '18T00:15',
    async () => {
      await pickDate('sleepStartTime', '2026-06-17T23:00')
      await wakeAt('07:00')
      await chooseMood()
    },
    ['16T23:00', '17T07:00'],
  ],
  [
    'whose days were picked, and whose wake time is set by way of one to come',
    '18T10:00',
    async () => {
      await pickDate('sleepStart', '2026-06-16T22:00')
      await pickDate('sleepEnd', '2026-06-17T00:00')
      await wakeAt('11:30')
      await wakeAt('07:00')
      await chooseMood()
    },
    ['16T22:00', '17T07:00'],
  ],
] as const) {
  walk(
    `a night ${what} is from ${night.join(' to ')}`,
    async ({ control }) => {
      await goTo(Route.LogSleep)
      await fillIn()
      await answer('Save')
      await arriveAt(Route.SleepLogsList)
      const [{ data }] = await readLogs(control)
      expect([data.bedTime, data.wakeupTime].map((time) => toWallTime(String(time)))).toEqual(
        night.map((time) => `2026-06-${time}:00.000`),
      )
    },
    { signedInAs: 'empty', startsAt: `2026-06-${startsAt}-04:00` },
  )
}

walk(
  'a mood keeps the night for which it was chosen, although the wake time comes a day later',
  async ({ control }) => {
    await goTo(Route.LogSleep)
    await pressTestId('mood-0.75')
    await comeBackAt('2026-06-18T07:30')
    await pickDate('sleepWakeUpTime', '2026-06-18T07:00')
    await answer('Save')
    await arriveAt(Route.SleepLogsList)
    expect((await readLogs(control))[0].date).toBe('2026-06-17T07:00:00.000Z')
  },
  { signedInAs: 'empty' },
)

walk(
  'a weight of the late evening can be set to a time after midnight, and to one before it',
  async ({ control }) => {
    await goTo(Route.LogWeight)
    await type('Weight', '72')
    await comeBackAt('2026-06-18T00:20')
    for (const [time, shown] of [
      ['00:15', 'Time, 00:15'],
      ['23:30', 'Time, 23:30 on 17 Jun'],
      ['00:10', 'Time, 00:10'],
    ]) {
      await pickDate('weightTimePicker', `2026-06-17T${time}`)
      await screen.findByRole('button', { name: shown })
    }
    await answer('Save')
    await see('72.0 kg')
    expect((await readLogs(control))[0].date).toMatch(/^2026-06-18T00:10/)
  },
  { signedInAs: 'empty', startsAt: '2026-06-17T23:40-04:00' },
)

walk(
  'a weight of last night can still be logged in the late evening',
  async ({ control }) => {
    await goTo(Route.LogWeight)
    await type('Weight', '72')
    await pickDate('weightTimePicker', '2026-06-17T00:10')
    await answer('Save')
    await see('72.0 kg')
    expect((await readLogs(control))[0].date).toMatch(/^2026-06-17T00:10/)
  },
  { signedInAs: 'empty', startsAt: '2026-06-17T23:20-04:00' },
)

walk(
  'a weight typed yesterday stays there when its time is only looked at',
  async () => {
    await goTo(Route.LogWeight)
    await type('Weight', '72')
    await comeBackAt('2026-06-18T07:20')
    await pickDate('weightTimePicker', '2026-06-17T07:45')
    await screen.findByRole('button', { name: 'Time, 07:45 on 17 Jun' })
  },
  { signedInAs: 'empty', startsAt: '2026-06-17T07:45-04:00' },
)

walk(
  'a blood pressure is not sent for a time to come, and is saved however its warning is left',
  async ({ control }) => {
    await goTo(Route.LogBloodPressure)
    await type('Higher number', '140')
    await type('Lower number', '89')
    await pickDate('time', '2026-06-17T10:30-04:00')
    await screen.findByText("Event can't be logged in the future", { includeHiddenElements: true })
    expect(saveButton()).toBeDisabled()
    await pickDate('time', '2026-06-17T09:30-04:00')
    await answer('Save')
    await see('high')
    await answer('Close')
    await screen.findByTestId('140/89-red')
    await press('Delete log: 09:30')
    await see(/about to remove Blood pressure from/i)
    await answer('No, keep this log')
    expect(await readLogs(control)).toHaveLength(1)
  },
  { signedInAs: 'empty' },
)
