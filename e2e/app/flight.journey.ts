import { strict as assert } from 'node:assert'

import { carePlan } from '@e2e/schedule/carePlan'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { ManageSchedule } from '@e2e/schedule/pages/ManageSchedule'
import { journey, leaveAndReturn } from '@e2e/support/journey'
import { VitalSigns } from '@e2e/tracking/pages/VitalSigns'
import { readLogs } from '@e2e/tracking/storedLogs'
import { carryPhone, comeBackAt } from './week/travelling'

const atHome = {
  signedInAs: 'empty',
  stored: { log: { selectedLogTypes: { BLOOD_PRESSURE: true } } },
  homeZone: 'Europe/London',
  // A zone that the browser is given at its start can't be changed on the way.
  zone: undefined,
} as const

journey(
  'readings whose forms were left open during a flight are logged at the times shown',
  async (trip) => {
    const { page, control } = trip
    const travelTo = await carryPhone(trip)
    const vitals = new VitalSigns(page)
    await vitals.dailyLog.open()
    await vitals.open('TEMPERATURE')
    await vitals.pick('Time', '09:15')
    await travelTo('Asia/Tokyo')
    await leaveAndReturn(page)
    await vitals.button('Time, 09:15').waitFor()
    await vitals.press('Save')
    await vitals.listed(/^09:15/)
    await vitals.backToLogs()

    await travelTo('Europe/London')
    await vitals.open('BLOOD_PRESSURE')
    await vitals.type('Higher number', '110')
    await vitals.type('Lower number', '70')
    await vitals.pick('Time', '09:30')
    await travelTo('Asia/Kolkata')
    await vitals.button('Time, 09:30').waitFor()
    await vitals.press('Save')
    await vitals.listed(/^09:30/)
    assert.deepEqual(
      (await readLogs(control)).map(({ date }) => date.slice(0, 16)),
      ['2026-06-17T09:30', '2026-06-17T09:15'],
    )
  },
  atHome,
)

journey(
  'an appointment whose form was left open during a flight is at the time shown',
  async (trip) => {
    const { page, control } = trip
    const travelTo = await carryPhone(trip)
    const manage = await ManageSchedule.open(page)
    await manage.press('Add appointment')
    await manage.chooseType('Blood test')
    await manage.pick('AppointmentStartTime', '21:00')
    await travelTo('Asia/Tokyo')
    await manage.button('Start Time, 21:00').waitFor()
    await manage.press('Add and continue')
    await manage.button('Blood test 17 Jun 2026').waitFor()
    const [{ startDate, endDate }] = await carePlan(control).appointments()
    assert.deepEqual([startDate, endDate], ['2026-06-17T12:00:00.000Z', '2026-06-17T13:00:00.000Z'])
  },
  atHome,
)

journey(
  'a cycle that is being moved during a flight starts on the day shown',
  async (trip) => {
    const { page, control } = trip
    const travelTo = await carryPhone(trip)
    const manage = await ManageSchedule.open(page)
    await manage.press('Taken 2 days on, 12 days off')
    await manage.press('Cycle 3 Starts on 18 Jun 2026')
    await manage.pick('StartDate', '2026-06-21')
    await travelTo('America/New_York')
    await manage.press(/^Save$/)
    await manage.press('Confirm')
    await manage.button('Add medication').waitFor()
    const [{ recurringSchedule }] = await carePlan(control).medications()
    assert.equal(recurringSchedule?.cycles[2].startDate, '2026-06-21')
  },
  {
    ...atHome,
    prepare: (control) =>
      carePlan(control).addMedication({
        name: 'Capecitabine',
        frequency: 'CYCLIC',
        startDate: '2026-05-21',
        schedule: { days: [0, 1], times: ['08:00'] },
        recurringSchedule: { lengthDays: 14, numberOfCycles: 4 },
      }),
  },
)

journey(
  'a schedule that was looked at before a flight shows after it when its doses are due',
  async (trip) => {
    const travelTo = await carryPhone(trip)
    const schedule = await DailySchedule.open(trip.page)
    const isDueAt = (time: string) => schedule.list().getByText(time, { exact: true }).waitFor()
    await isDueAt('21:00')
    await travelTo('America/New_York')
    await comeBackAt(trip, '2026-06-17T12:00-04:00')
    await schedule.press('Keep schedule')
    await isDueAt('16:00')
  },
  {
    ...atHome,
    prepare: (control) =>
      carePlan(control).addMedication({ name: 'Letrozole', schedule: { times: ['21:00'] } }),
  },
)
