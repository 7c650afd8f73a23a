/*
 * Goes through the wizard that adds a medicine, from the menu on the daily schedule to what the
 * backend has stored in the end. Small helpers fill in one part each: opening the menu, finding a
 * name, entering a dose, choosing from a list. They must run in the order of the wizard's steps,
 * because a field is on screen just while its step is. Later walks slow down or fail requests, or
 * try to leave halfway, to check the search, the warnings and the question asked before the wizard
 * is given up.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'

import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { formatTime } from '@/core/time/dates'
import { logMedicationRequest } from '@/schedule/events/requests'
import { carePlan } from '@e2e/schedule/carePlan'
import { notificationCentre, pressNotification } from '@walks/support/notificationCentre'
import {
  arriveAt,
  goTo,
  leaveAndReturn,
  press,
  pressBackKey,
  pressTestId,
  see,
  type,
  wait,
} from '@walks/support/person'
import { pickDate } from '@walks/support/pickDate'
import { walk } from '@walks/support/walk'

const empty = { signedInAs: 'empty' } as const

/**
 * Goes to the daily schedule first, so it can also be called again from the middle of a wizard.
 */
async function openMenu(entry: string) {
  await goTo(Route.DailySchedule)
  await pressTestId('AddScheduleItemButton')
  await pressTestId(entry)
}

/** A swipe opens the side menu over any screen; walks cannot swipe. */
async function pressInSideMenu(row: string) {
  // The closed menu counts as hidden, and a plain lookup would not find its rows.
  const button = await screen.findByTestId(`${row}Button`, { includeHiddenElements: true })
  await act(async () => fireEvent.press(button))
}

/**
 * The same text is typed and used in the test ID of the hit, so it must be the full name as the
 * search spells it.
 */
async function find(name: string) {
  await type('Search medications', name)
  await pressTestId(`medicationItem-${name}`)
}

/**
 * Confirms the unit that the picker opens with instead of choosing one. For the medicine in cycles
 * that is how "mg" gets stored.
 */
async function enterDose(dose: string) {
  await type('Dosage', dose)
  await pressTestId('DosageUnitField')
  await pressTestId('DosageUnitSelectButton')
  await wait()
}

/**
 * Relies on a field and its options sharing one test ID stem, for example FrequencyField and
 * FrequencyListItem_DAILY.
 */
async function choose(testId: string, id: string | number) {
  await pressTestId(`${testId}Field`)
  await pressTestId(`${testId}ListItem_${id}`)
  await wait()
}

walk(
  'a medicine in cycles goes through every step, and is confirmed though it begins on a later day',
  async ({ control }) => {
    await openMenu('AddMedicationButton')
    await find('Temozolomide')
    await enterDose('140')
    await press('Next')

    await press('No', 'radio')
    await choose('Frequency', 'SPECIFIC_DAYS')
    await press('Select all')
    await press('Yes', 'radio')
    await choose('CyclicSubFrequency', 'CUSTOM_CYCLE_DAYS')
    await type('Days in one cycle', '14')
    // Days are numbered from zero, so 9 is the tenth day of the fourteen and is stored as 9.
    await pressTestId('SpecificDaysPicker9')
    await choose('DailyNumberOfTimes', 2)
    await press('Next')

    await pickDate('ReminderTime0', '2026-06-17T08:00')
    await pickDate('ReminderTime1', '2026-06-17T08:00')
    // Two reminders at 08:00 clash, and both of them show the message. Moving the second to 21:00
    // settles it.
    expect(screen.getAllByText(/a different time/, { includeHiddenElements: true })).toHaveLength(2)
    await pickDate('ReminderTime1', '2026-06-17T21:00')
    await press('Next')

    // At four hours behind UTC, 23:30 on the 19th is already the 20th in UTC. The stored start
    // must remain the 19th.
    await pickDate('StartDate', '2026-06-19T23:30')
    await type('Number of cycles (optional)', '6')
    await press('Done')
    await arriveAt(Route.DailySchedule)
    await see('Medication added to your schedule')
    // The day on show is before the start, so the new medicine is confirmed above an empty list.
    await see(/There is nothing on this day/)
    expect(await carePlan(control).medications()).toMatchObject([
      {
        dosage: '140',
        dosageUnit: 'mg',
        startDate: '2026-06-19',
        schedule: { days: [9], times: ['08:00:00', '21:00:00'] },
        recurringSchedule: { lengthDays: 14, numberOfCycles: 6 },
      },
    ])
  },
  empty,
)

walk(
  'a daily medicine ends after its number of days',
  async ({ control }) => {
    await openMenu('AddMedicationButton')
    await find('Senna')
    await enterDose('15')
    await press('Next')

    await press('No', 'radio')
    await choose('Frequency', 'DAILY')
    await choose('DailyNumberOfTimes', 1)
    await press('Next')
    await pickDate('ReminderTime0', '2026-06-17T21:00')
    await press('Next')

    await type('Number of days (optional)', '5')
    await press('Done')
    await arriveAt(Route.DailySchedule)
    // The first day counts: five days from the 17th end on the 21st, not the 22nd.
    expect(await carePlan(control).medications()).toMatchObject([
      { startDate: '2026-06-17', endDate: '2026-06-21' },
    ])
  },
  empty,
)

walk(
  'an as-needed dose cannot be taken later than now, and its medicine joins the shortcut',
  async ({ control }) => {
    await openMenu('LogAsRequiredButton')
    await find('Morphine')
    await enterDose('5')
    await pickDate('TimeTaken', '2026-06-17T10:30')
    await press('Add')
    await arriveAt(Route.DailySchedule)
    await wait()
    const doses = await carePlan(control).doses('2026-06-17')
    // The 10:30 picked above is held back to 10:00. A dose without a log would yield its empty log
    // here and fail the comparison rather than throw.
    expect(doses.map(({ log }) => log && formatTime(log.date))).toEqual(['10:00'])

    // The same menu entry led to the search before. Now that an as-needed medicine exists, it
    // opens the list of them.
    await openMenu('LogAsRequiredButton')
    await arriveAt(Route.ViewAsRequiredMedications)
    await press(/Morphine/)
    await see('Take medication')
  },
  empty,
)

walk(
  'who adds an as-needed medicine is warned in the end if its dose may not be saved',
  async ({ control }) => {
    await openMenu('LogAsRequiredButton')
    await find('Morphine')
    await enterDose('5')
    // Limited to POST, so reading the doses still works while saving one fails.
    await control.fail({ path: 'medication-events', method: 'POST', status: 500 })
    await press('Add')
    await see(/Your medication was saved, but its dose may not be/)
    await wait()
    expect(screen.queryByText('Medication added to your schedule')).toBeNull()
  },
  empty,
)

walk(
  'the search waits for a pause in typing, and asks nothing for an empty text',
  async ({ control }) => {
    const searches = async () =>
      (await control.requests()).filter((one) => one.endsWith('autosuggest'))
    await openMenu('AddMedicationButton')
    await type('Search medications', 'p')
    await type('Search medications', 'PARA')
    await see('Paracetamol')
    // Paclitaxel fits "p" but not "PARA", so its absence shows that the results belong to the
    // later text.
    expect(screen.queryByText('Paclitaxel')).toBeNull()

    await type('Search medications', 'parax')
    await type('Search medications', '')
    await see(/Type the name/)
    await wait()
    // Four texts were typed, but "p" and "parax" were replaced before the pause was over and the
    // empty one asks nothing. That leaves the single request for "PARA".
    expect(await searches()).toHaveLength(1)
  },
  empty,
)

walk(
  'a search outlasts a slow schedule, and the next one begins empty',
  async ({ control }) => {
    await control.fail({ path: 'current/schedule', delay: 4000 })
    await openMenu('AddMedicationButton')
    await type('Search medications', 'para')
    await see('Paracetamol')
    // Longer than the delay of 4000, so the schedule arrives while the results are on screen.
    await wait(5000)
    await see('Paracetamol')

    await openMenu('AddMedicationButton')
    await see(/Type the name/)
  },
  empty,
)

walk(
  'the back key asks before it gives the wizard up',
  async () => {
    await openMenu('AddMedicationButton')
    await find('Senna')
    await arriveAt(Route.AddMedication)
    await pressBackKey()
    await pressTestId('QuitMedicationConfirm')
    await arriveAt(Route.DailySchedule)
  },
  { ...empty, onlyOn: 'android' },
)

walk(
  'the back key leads from a medicine to the schedule, not into the wizard that was given up for it',
  async ({ control }) => {
    await carePlan(control).addMedication({ name: 'Letrozole', schedule: { times: ['11:00'] } })
    // The medicine was added on the backend, past the app. Coming back to the app lets it learn of
    // the medicine and plan the reminder that is pressed below.
    await leaveAndReturn()
    await openMenu('AddMedicationButton')
    await find('Senna')
    await arriveAt(Route.AddMedication)
    const [{ notification }] = notificationCentre.planned.values()
    await act(async () => pressNotification(notification))
    await leaveAndReturn()
    await press('Edit medication and see notes', 'link')
    await pressTestId('QuitMedicationConfirm')
    await arriveAt(Route.Medication)
    // The wizard was given up on the way here, so going back must skip it.
    await pressBackKey()
    await arriveAt(Route.DailySchedule)
  },
  { ...empty, onlyOn: 'android' },
)

walk(
  'the side menu and the tabs ask before they give the wizard up, also after a dose was logged over it',
  async ({ control, dispatch }) => {
    const plan = carePlan(control)
    await plan.addMedication({ name: 'Letrozole' })
    const [{ medicationEventId, date }] = await plan.doses('2026-06-17')
    await openMenu('AddMedicationButton')
    await find('Senna')
    await arriveAt(Route.AddMedication)
    await dispatch(logMedicationRequest({ medicationEventId, date, notes: '' }))
    await wait()
    // Makes sure the dose really was logged over the wizard before the question is tested.
    expect(await plan.doses('2026-06-17')).toMatchObject([{ status: 'LOGGED' }])
    await pressTestId('TrackTab')
    await press('Continue adding')

    await pressInSideMenu('account')
    await press('Continue adding')
    await pressInSideMenu('log')
    await pressTestId('QuitMedicationConfirm')
    await arriveAt(Route.Track)
    // Once the wizard has been given up, a tab switches without asking.
    await pressTestId('HomeTab')
    await arriveAt(StackNavigatorRoute.Dashboard)
  },
  empty,
)
