/*
 * Begins forms in the evening of 16 June and finishes them after the clock has moved on, mostly to
 * the next morning, then reads from the backend which day and time were stored. The rule that the
 * walks share is that a value nobody picked may follow the clock, while one that was picked, or
 * seen as fixed, stays. Helpers lead to a form's last step, sleepUntil moves the time, and the
 * result is compared in local time.
 */
import { screen } from '@testing-library/react-native'

import { Route } from '@/core/navigation/routes'
import { formatDate } from '@/core/time/dates'
import { setSelectedScheduleDate } from '@/schedule/events/actions'
import { carePlan } from '@e2e/schedule/carePlan'
import type { Control } from '@e2e/support/Control'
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
import { pickDate } from '@walks/support/pickDate'
import { walk } from '@walks/support/walk'

// Forms of the evening of 16 June, a Tuesday, that are finished on the next morning.
const YESTERDAY = '2026-06-16'
/**
 * In UTC this is already 02:00 on 17 June, so a day that was taken from UTC would show up as the
 * wrong one.
 */
const inTheEvening = { signedInAs: 'empty', startsAt: `${YESTERDAY}T22:00-04:00` } as const

/**
 * Jumps the clock without running the hours between, then leaves and reopens the app so that it
 * can notice the new time. A time without an offset is local.
 */
async function sleepUntil(time: string) {
  jest.setSystemTime(new Date(time))
  await leaveAndReturn()
  await wait()
}

async function takenDoses(control: Control) {
  await wait()
  const doses = await carePlan(control).doses('2026-06-10', '2026-06-18')
  // Doses without a log add nothing to the list, so it holds the logs alone, in local time.
  return doses
    .flatMap(({ log }) => log ?? [])
    .map(({ date }) => formatDate(date, 'YYYY-MM-DD HH:mm'))
}

const addOndansetron = (control: Control) =>
  carePlan(control).addMedication({
    name: 'Ondansetron',
    frequency: 'AS_NEEDED',
    schedule: undefined,
  })

async function openMenu() {
  await goTo(Route.DailySchedule)
  await pressTestId('AddScheduleItemButton')
}

walk(
  'an as-needed dose whose time nobody picked is taken as the button is pressed',
  async ({ control }) => {
    await openMenu()
    await press('Ondansetron, 10 mg')
    await see('Take medication')
    await sleepUntil('2026-06-17T07:30')
    await press('Take medication')
    expect(await takenDoses(control)).toEqual(['2026-06-17 07:30'])
  },
  { ...inTheEvening, prepare: addOndansetron },
)

// The evening's own day was "today" when the modal opened, so it moves on to the 17th. The 14th
// was chosen as a past day and stays.
for (const [shownDay, day] of [
  [YESTERDAY, '2026-06-17'],
  ['2026-06-14', '2026-06-14'],
] as const) {
  walk(
    `an as-needed dose whose modal was opened for ${shownDay} is taken on ${day}, and keeps that day`,
    async ({ control, dispatch }) => {
      await openMenu()
      await dispatch(setSelectedScheduleDate({ selectedDate: shownDay }))
      await press('Ondansetron, 10 mg')
      await see('Take medication')
      await sleepUntil('2026-06-17T07:30')
      // The picker is handed the evening's day, but in the first case the log lands on the 17th:
      // the time is what counts here.
      await pickDate('LogMedicationTime', `${shownDay}T07:15`)
      await press('Take medication')
      expect(await takenDoses(control)).toEqual([`${day} 07:15`])

      await press(/Ondansetron/)
      await press('Edit this log')
      await pickDate('LogMedicationTime', `${day}T06:40`)
      await press('Save')
      expect(await takenDoses(control)).toEqual([`${day} 06:40`])
    },
    { ...inTheEvening, prepare: addOndansetron },
  )
}

async function beginNewAsNeeded() {
  await openMenu()
  await pressTestId('LogAsRequiredButton')
  await type('Search medications', 'Morphine')
  await pressTestId('medicationItem-Morphine')
  await arriveAt(Route.AddMedication)
}

async function enterDose() {
  await type('Dosage', '5')
  await pressTestId('DosageUnitField')
  await pressTestId('DosageUnitSelectButton')
  await wait()
}

walk(
  'a new as-needed medicine is taken in the morning in which its dose is entered',
  async ({ control }) => {
    await beginNewAsNeeded()
    // The night passes before the dose is entered, so the log gets the morning's time. The next
    // walk enters it first and keeps 22:00.
    await sleepUntil('2026-06-17T07:30')
    await enterDose()
    await press('Add')
    await arriveAt(Route.DailySchedule)
    expect(await takenDoses(control)).toEqual(['2026-06-17 07:30'])
  },
  inTheEvening,
)

walk(
  'a new as-needed medicine keeps the evening of its dose, and says so, until another time is picked',
  async ({ control }) => {
    await beginNewAsNeeded()
    await enterDose()
    // The first attempt fails in the evening, which leaves the filled form open overnight.
    await control.fail({ path: '/medications', method: 'POST', status: 500, times: 1 })
    await press('Add')
    await see(/don’t know whether this worked/)
    await sleepUntil('2026-06-17T07:30')
    await screen.findByRole('button', { name: /22:00 on 16 Jun/ })
    await pickDate('TimeTaken', `${YESTERDAY}T07:15`)
    // The pattern ends at the time, so no day may follow it: the dose now counts as one of today.
    await screen.findByRole('button', { name: /07:15$/ })
    await press('Add')
    await arriveAt(Route.DailySchedule)
    expect(await takenDoses(control)).toEqual(['2026-06-17 07:15'])
  },
  inTheEvening,
)

async function reachLastStep() {
  await openMenu()
  await pressTestId('AddMedicationButton')
  await type('Search medications', 'Senna')
  await pressTestId('medicationItem-Senna')
  await enterDose()
  await press('Next')
  await press('No', 'radio')
  await choose('Frequency', 'DAILY')
  await choose('DailyNumberOfTimes', 1)
  await press('Next')
  await pickDate('ReminderTime0', `${YESTERDAY}T21:00`)
  await press('Next')
  // Waits for the last step, as the callers go straight on to its fields.
  await screen.findByTestId('StartDateField')
}

/**
 * The test ids are built from one stem: 'Frequency' and 'DAILY' press FrequencyField and then
 * FrequencyListItem_DAILY.
 */
async function choose(testId: string, id: string | number) {
  await pressTestId(`${testId}Field`)
  await pressTestId(`${testId}ListItem_${id}`)
  await wait()
}

/**
 * Leaves the last step and comes back, so that a start date has to survive the form's steps.
 */
async function stepBackAndForth() {
  await press('Back')
  await press('Next')
  await screen.findByTestId('StartDateField')
}

const nothing = async () => undefined

// Seven days count the first one too, so a start on the 17th ends on the 23rd.
for (const [what, shownDay, inEvening, course] of [
  ['for which no day was chosen', YESTERDAY, nothing, ['2026-06-17', '2026-06-23']],
  [
    'that was stored in the evening, though nobody knew,',
    YESTERDAY,
    async (control: Control) => {
      // The medicine is stored although the answer is 504, and the failing list keeps the app from
      // finding out. After heal, pressing "Done" again must keep the evening's dates.
      await control.fail(
        { path: '/medications', method: 'POST', status: 504, times: 1, isCarriedOut: true },
        { path: 'current/medications', status: 500 },
      )
      await type('Number of days (optional)', '7')
      await press('Done')
      await see(/don’t know whether this worked/)
      await control.heal()
    },
    ['2026-06-16', '2026-06-22'],
  ],
  [
    'whose start date was picked',
    YESTERDAY,
    async () => {
      await pickDate('StartDate', `${YESTERDAY}T22:00`)
      await stepBackAndForth()
    },
    ['2026-06-16', '2026-06-22'],
  ],
  [
    'that was begun on another day of the schedule',
    '2026-06-20',
    stepBackAndForth,
    ['2026-06-20', '2026-06-26'],
  ],
] as const) {
  walk(
    `a medicine ${what} begins on ${course[0]}`,
    async ({ control, dispatch }) => {
      await goTo(Route.DailySchedule)
      await dispatch(setSelectedScheduleDate({ selectedDate: shownDay }))
      await reachLastStep()
      await inEvening(control)
      await type('Number of days (optional)', '7')
      await sleepUntil('2026-06-17T07:30')
      await press('Done')
      await arriveAt(Route.DailySchedule)
      const medicines = await carePlan(control).medications()
      // Compares the whole list, so a second medicine stored by the repeated "Done" would not
      // match.
      expect(medicines.map(({ startDate, endDate }) => [startDate, endDate])).toEqual([course])
    },
    inTheEvening,
  )
}

async function openNewAppointment() {
  await openMenu()
  await pressTestId('AddAppointmentButton')
  await see('Add and continue')
}

async function saveAppointment(control: Control) {
  await pressTestId('AppointmentTypeField')
  await press('Scan', 'radio')
  await wait()
  await press('Add and continue')
  await arriveAt(Route.DailySchedule)
  // Takes the first appointment, so the account must have had none before.
  const [{ startDate, endDate }] = await carePlan(control).appointments()
  return [startDate, endDate!].map((time) => formatDate(time, 'DD HH:mm'))
}

const pickStart = (day: string) => pickDate('AppointmentStartTime', `${day}T14:30`)

walk(
  'the time of a new appointment stays as it was seen, though another is nearer by now',
  async ({ control }) => {
    await openNewAppointment()
    // At 22:50 the hour 23:00 is nearer than 22:00, but the form already showed 22:00 and keeps it
    // on the same day.
    await sleepUntil(`${YESTERDAY}T22:50`)
    expect(await saveAppointment(control)).toEqual(['16 22:00', '16 23:00'])
  },
  inTheEvening,
)

// With nothing picked, 07:40 on the next morning proposes 08:00 on the 17th. A picked day holds
// the 16th together with its 22:00, and each appointment lasts an hour.
for (const [what, shownDay, inEvening, saved] of [
  ['of which nothing was picked', YESTERDAY, nothing, ['17 08:00', '17 09:00']],
  [
    'whose day was picked',
    YESTERDAY,
    (day: string) => pickDate('AppointmentDate', `${day}T22:00`),
    ['16 22:00', '16 23:00'],
  ],
  [
    'that was begun on another day of the schedule',
    '2026-06-20',
    pickStart,
    ['20 14:30', '20 15:30'],
  ],
] as const) {
  walk(
    `an appointment ${what} is from ${saved.join(' to ')}`,
    async ({ control, dispatch }) => {
      await goTo(Route.DailySchedule)
      // The day is chosen before the form opens, since the form starts from the day that is shown.
      await dispatch(setSelectedScheduleDate({ selectedDate: shownDay }))
      await openNewAppointment()
      await inEvening(shownDay)
      await sleepUntil('2026-06-17T07:40')
      expect(await saveAppointment(control)).toEqual(saved)
    },
    inTheEvening,
  )
}

walk(
  'an appointment whose time was picked changes its day at midnight, not as the next hour is proposed',
  async ({ control }) => {
    await openNewAppointment()
    await pickDate('AppointmentStartTime', `${YESTERDAY}T23:50`)
    // The next full hour is now midnight, which belongs to the 17th. The day must still read the
    // 16th, as 23:50 has not passed.
    await sleepUntil('2026-06-16T23:45')
    await screen.findByRole('button', { name: /16.06.2026$/ })
    await sleepUntil('2026-06-17T00:05')
    await screen.findByRole('button', { name: /17.06.2026$/ })
    // After midnight the picked 23:50 moves to the 17th, and the hour that follows ends on the
    // 18th.
    expect(await saveAppointment(control)).toEqual(['17 23:50', '18 00:50'])
  },
  { signedInAs: 'empty', startsAt: '2026-06-16T23:20-04:00' },
)
