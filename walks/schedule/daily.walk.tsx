/*
 * Walks through the daily schedule as a person would: open it, press and read what is on screen,
 * then check the store, the backend's doses or the requests sent. The options of a walk set up its
 * account and, through control, its plan or the answers that are to go wrong, so a body can begin
 * by opening the screen. Walks with no start time of their own run on the morning of 17 June 2026
 * at UTC-4, and expected times rest on that. The list of drawn cards is shared by the whole
 * module, and has to be emptied before it is read.
 */
import NetInfo from '@react-native-community/netinfo'
import type { NetInfoState } from '@react-native-community/netinfo'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import type { ReactTestInstance } from 'react-test-renderer'

import { setModal } from '@/core/modals/actions'
import { getCurrentModal } from '@/core/modals/selectors'
import { Route } from '@/core/navigation/routes'
import { TODAY_SCROLL_POSITION } from '@/schedule/calendar/geometry'
import type { CardBody } from '@/schedule/daily/cards/CardBody'
import { setSelectedScheduleDate } from '@/schedule/events/actions'
import { setSelectedLogDate } from '@/tracking/log/actions'
import { carePlan } from '@e2e/schedule/carePlan'
import type { Control } from '@e2e/support/Control'
import { anAppointment, noEvents } from '@test/scheduleRecords'
import { arriveAt, goTo, press, pressTestId, see, type, wait } from '@walks/support/person'
import { pickDate } from '@walks/support/pickDate'
import { walk } from '@walks/support/walk'

/**
 * Jest lifts jest.mock above the other statements and lets its factory use an outer variable when
 * the name begins with "mock", so the prefix has to stay.
 */
const mockDrawnCards: string[] = []

// The real body still draws the card. The wrapper notes the test id first, once for each render,
// so a card that is drawn twice appears twice in the list.
jest.mock('@/schedule/daily/cards/CardBody', () => {
  const real: { CardBody: typeof CardBody } = jest.requireActual('@/schedule/daily/cards/CardBody')
  return {
    CardBody: (props: Parameters<typeof CardBody>[0]) => {
      mockDrawnCards.push(props.testID)
      return real.CardBody(props)
    },
  }
})

/**
 * Options for an account with the named medicines, which are added one after another. No schedule
 * is given, and the walks below find these doses at 08:00.
 */
const taking = (...names: string[]) => ({
  signedInAs: 'empty' as const,
  prepare: async (control: Control) => {
    for (const name of names) await carePlan(control).addMedication({ name })
  },
})

/**
 * The wait lets the screen settle after it opens. A walk that needs the moment before that calls
 * goTo by itself.
 */
async function openSchedule() {
  await goTo(Route.DailySchedule)
  await wait()
}

/**
 * Looks once, at this moment, and does not wait for a text to go. Call it after a wait or a see
 * that marks the end of the change.
 */
const isAbsent = (name: string | RegExp) => expect(screen.queryByText(name)).toBeNull()

walk(
  'of 60 doses the first are drawn, and the strip and the clock redraw only the cards that change',
  async () => {
    // Setting the system time moves the clock but fires no timer, so 10 seconds are then run to
    // let the screen notice. After '09:59' the clock stands at 09:59:10. The string has no offset
    // and is read as local time.
    const tickAt = (time: string) =>
      act(async () => {
        jest.setSystemTime(new Date(`2026-06-17T${time}`))
        await jest.advanceTimersByTimeAsync(10_000)
      })
    await openSchedule()
    // The count shows that the list is drawn in part: 13 cards out of 60.
    await waitFor(() => expect(screen.getAllByTestId(/^details-/)).toHaveLength(13))
    await wait()
    // Forgets the draws of the opening. The array is emptied in place because the mocked module
    // keeps pushing to this same one.
    mockDrawnCards.length = 0

    const size = (width: number) => ({ width, height: 100 })
    // The strip is moved 10 and 20 past the position of today and then back onto it, so it ends
    // where it began.
    for (const shift of [10, 20, 0]) {
      const contentOffset = { x: TODAY_SCROLL_POSITION + shift, y: 0 }
      fireEvent.scroll(screen.getByTestId('mycareDaysList'), {
        nativeEvent: { contentOffset, contentSize: size(30_000), layoutMeasurement: size(750) },
      })
      await wait(100)
    }
    await tickAt('09:59')
    await see("It's 09:59 now")
    // Neither the scrolling nor the new minute on the clock may have drawn a card again.
    expect(mockDrawnCards).toEqual([])

    await tickAt('10:00')
    // At 10:00 the four doses of 08:00 become missed. The list must hold exactly four entries that
    // fit, so a card drawn twice, or one of another hour, breaks the match.
    expect(mockDrawnCards).toEqual(Array(4).fill(expect.stringMatching(/08:00.*status_missed/)))
  },
  {
    signedInAs: 'empty',
    startsAt: '2026-06-17T09:57-04:00',
    prepare: async (control) => {
      for (let index = 0; index < 60; index += 1) {
        // Four doses go to each of the first three times: index 3 gives slot 0 and 06:00, index 4
        // gives slot 1 and 08:00. From index 12 the slot is 3, past the end of the array, so the
        // other 48 fall to 20:00.
        const time = ['06:00', '08:00', '12:00'][Math.floor(index / 4)] ?? '20:00'
        await carePlan(control).addMedication({
          name: `${time} ${index}`,
          schedule: { times: [time] },
        })
      }
    },
  },
)

walk(
  'a day is loaded under the indicator, on a return quietly, and stays when the network is lost',
  async ({ control, dispatch, getState }) => {
    const isLoading = () => getState().myCare.schedule.loading
    await openSchedule()
    await pressTestId('HomeTab')
    // Set while the home tab is open, so that it meets the fetch of the return. The two seconds
    // leave a gap in which a loading state would show.
    await control.fail({ path: '/current/schedule', delay: 2000 })
    await pressTestId('ScheduleTab')
    await wait()
    expect(isLoading()).toBe(false)
    // Lets the slow answer arrive before another day is chosen, so the two fetches do not overlap.
    await wait(2000)

    await dispatch(setSelectedScheduleDate({ selectedDate: '2026-06-30' }))
    await see('Updating…')
    // The indicator is on screen while this flag is false, so the flag cannot be used to tell
    // whether a day is being updated.
    expect(isLoading()).toBe(false)
    await wait(2000)
    isAbsent('Updating…')
    await see('Upcoming schedule for Tue, 30 of June')
    await see('Letrozole')

    await control.fail({ path: '/current/schedule', status: 500 })
    // Today was loaded when the schedule was opened, so after the failed fetch its dose and the
    // clock must still be there beside the message.
    await pressTestId('mycare-date-2026-06-17')
    await see("Sorry, we couldn't load this just now.")
    await see(/It's/)
    await see('Letrozole')
    await pressTestId('HomeTab')
    await see("We couldn't load all of today's schedule and logs.")
    // The home tab keeps its count from the doses already held, and says that the data may be
    // incomplete.
    await see('1 medication scheduled today')
  },
  taking('Letrozole'),
)

walk(
  'the day is fetched again once the phone has its connection back',
  async ({ control }) => {
    await openSchedule()
    // Calls the listeners that were handed to the mocked NetInfo, which stands in for the phone
    // reporting its connection. The state holds isConnected alone, hence the cast.
    const tellConnection = (isConnected: boolean) =>
      act(async () => {
        for (const [listener] of jest.mocked(NetInfo.addEventListener).mock.calls)
          listener({ isConnected } as NetInfoState)
      })
    const fetches = async () =>
      (await control.requests()).filter((request) => request.endsWith('/current/schedule')).length
    // Drops the fetches of the opening, so that the counts below cover what the connection causes.
    await control.forgetRequests()
    // Being told "connected" while connected, and then losing the connection, must not fetch. The
    // step from false to true is what does.
    await tellConnection(true)
    await tellConnection(false)
    await wait()
    expect(await fetches()).toBe(0)
    await tellConnection(true)
    await wait()
    expect(await fetches()).toBeGreaterThan(0)
  },
  taking('Letrozole'),
)

walk(
  'a day that is pressed while the strip opens stays chosen',
  async ({ getState }) => {
    // No wait follows here, since the press has to land while the strip is still opening.
    await goTo(Route.DailySchedule)
    const layout = { x: 0, y: 0, width: 375, height: 100 }
    // Nothing is laid out in a test renderer, so the layout event is sent by hand. The press
    // follows it without an await, which leaves the strip no time to settle in between.
    fireEvent(screen.getByTestId('mycareDaysList'), 'layout', { nativeEvent: { layout } })
    fireEvent.press(screen.getByTestId('mycare-date-2026-06-18'))
    await wait()
    expect(getState().myCare.schedule.selectedDate).toBe('2026-06-18')
  },
  { signedInAs: 'empty' },
)

walk(
  'a group is logged, and one of its doses skipped for side effects',
  async () => {
    await openSchedule()
    await press(/Aspirin/)
    await press('Mark as skipped')
    // A skip needs a reason, so the button stays disabled until one is chosen.
    expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled()
    await press('Side effects', 'radio')
    await press('Confirm')
    await press('Return to schedule')
    await see('(skipped at 08:00)')

    await press('Log all, 08:00')
    await see('Scheduled for 08:00 on 17 Jun')
    await press('Deselect all')
    // A hand that presses twice.
    await press('Select all')
    // Still disabled, so the press that came straight after "Deselect all" did not select
    // anything.
    expect(screen.getByRole('button', { name: 'Mark as taken' })).toBeDisabled()
    // After a second the same press counts again.
    await wait(1000)
    await press('Select all')
    await press('Mark as taken')
    await press('Edit all, 08:00')
    await see('Letrozole; 10mg')
    await press('Close')

    // Logging the rest of the group must leave the dose that was skipped earlier, and its reason,
    // as they were.
    await press(/Aspirin/)
    await see('Reason: Side effects')
  },
  taking('Aspirin', 'Letrozole', 'Omeprazole'),
)

const YESTERDAY = '2026-06-16'

walk(
  "last night's doses are logged together at the time at which they were due",
  async ({ control }) => {
    await openSchedule()
    await pressTestId(`mycare-date-${YESTERDAY}`)
    await press('Log all, 22:00')
    await press('Mark as taken')
    await see('(taken at 22:00)')
    const doses = await carePlan(control).doses(YESTERDAY)
    // 22:00 on 16 June at UTC-4 is 02:00 on 17 June in UTC. The slice keeps the date down to the
    // minute, and a dose without a log would give undefined and not match.
    expect(doses.map(({ log }) => log?.date.slice(0, 16))).toEqual(
      Array(2).fill('2026-06-17T02:00'),
    )
  },
  {
    signedInAs: 'empty',
    prepare: async (control) => {
      for (const name of ['Aspirin', 'Letrozole'])
        await carePlan(control).addMedication({ name, schedule: { times: ['22:00'] } })
    },
  },
)

walk(
  'doses that were taken keep their strengths, and their times until one is picked for all',
  async ({ control }) => {
    await openSchedule()
    await pressTestId(`mycare-date-${YESTERDAY}`)
    await see('(taken at 08:05)')
    await see('(taken at 09:30)')
    await press(/Aspirin/)
    await see('Taken at 08:05 on 16 Jun; 10mg')
    await press('Close')

    await press('Edit all, 08:00')
    await see('Aspirin; 10mg')
    await see('Taken at 08:05 on 16 Jun, 09:30 on 16 Jun')
    await press('Edit this log')
    // The two logs hold different times, so there is nothing to save until one time is picked for
    // both.
    expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled()
    await pickDate('LogMedicationTime', `${YESTERDAY}T08:05`)
    await press('Save')
    await wait()
    const doses = await carePlan(control).doses(YESTERDAY)
    // The picked 08:05 is 12:05 in UTC, and it also replaces the 09:30 of the second dose.
    expect(doses.map(({ log }) => log?.date.slice(0, 16))).toEqual(
      Array(2).fill(`${YESTERDAY}T12:05`),
    )
  },
  {
    signedInAs: 'empty',
    prepare: async (control) => {
      const plan = carePlan(control)
      const aspirin = await plan.addMedication({ name: 'Aspirin' })
      await plan.addMedication({ name: 'Letrozole' })
      // The first dose is taken to be that of Aspirin, which was added first. 12:05Z and 13:30Z
      // are the 08:05 and 09:30 on screen.
      const [first, second] = await plan.doses(YESTERDAY)
      await plan.logDose(first, { date: `${YESTERDAY}T12:05:00Z` })
      await plan.logDose(second, { date: `${YESTERDAY}T13:30:00Z` })
      // The dosage is changed after the logs were made, so the 10mg that the walk reads has to
      // come from the log and not from the plan of today.
      await plan.replaceMedication(aspirin, { name: 'Aspirin', dosage: '20' })
    },
  },
)

walk(
  'a dose skipped for side effects leads to the symptoms of today',
  async ({ dispatch, getState }) => {
    // Puts the log on an earlier day first, so that finding 17 June at the end shows that the link
    // has changed it.
    await dispatch(setSelectedLogDate({ selectedDate: '2026-06-10' }))
    await openSchedule()
    await press(/Aspirin/)
    await press('Mark as skipped')
    await press('Side effects', 'radio')
    await press('Confirm')
    await press('Log symptom')
    await see('Why log symptoms?')
    expect(getState().log.selectedDate).toBe('2026-06-17')
    expect(getState().modals.modalsList).toEqual([])
  },
  taking('Aspirin'),
)

walk(
  'a taken dose is taken back, and skipped for a reason in the patient’s own words',
  async ({ control, getState }) => {
    await openSchedule()
    await press(/Aspirin/)
    await press('Mark as taken')
    await see(/\(taken at/)
    await press(/Aspirin/)
    await press('Un-take')
    // Gives the un-take time to finish, since the check below does not wait.
    await wait(1000)
    isAbsent(/\(taken at/)

    await press(/Aspirin/)
    await press('Mark as skipped')
    await press('Other', 'radio')
    // With "Other" this leads on to the text field. The next "Confirm" is the one that sends the
    // log.
    await press('Confirm')
    await type('Reason for skipping', 'Left it at home')
    // Set after the take and the un-take, so that the single failure falls on the skip.
    await control.fail({ path: '/log', status: 500, times: 1 })
    await press('Confirm')
    await wait(1000)
    // The failed log must leave the modal open with the typed reason in it, so that a second
    // "Confirm" is enough.
    expect(getState().modals.modalsList).toEqual(['LOG_MEDICATION_MODAL'])
    expect(screen.getByLabelText('Reason for skipping')).toHaveDisplayValue('Left it at home')
    await press('Confirm')
    await press('Continue')
    await see('(skipped at 08:00)')
  },
  taking('Aspirin'),
)

walk(
  'reasons for skipping that could not be fetched are asked for again',
  async () => {
    await openSchedule()
    await press(/Aspirin/)
    await press('Mark as skipped')
    isAbsent('Reason for skipping')
    await press('Retry')
    await press('Side effects', 'radio')
  },
  {
    signedInAs: 'empty',
    async prepare(control) {
      await carePlan(control).addMedication({ name: 'Aspirin' })
      // Fails once, so the first list of reasons is missing and "Retry" gets it.
      await control.fail({ path: 'skip-reasons', status: 500, times: 1 })
    },
  },
)

walk(
  'a dose of tomorrow cannot be logged, and leads to its own medication',
  async () => {
    await openSchedule()
    await pressTestId('mycare-date-2026-06-18')
    await see('Upcoming schedule for Thu, 18 of June')
    isAbsent('Log all')
    await press(/Omeprazole/)
    await see('10 mg of Omeprazole')
    isAbsent('Mark as taken')

    await press('Edit medication and see notes', 'link')
    await arriveAt(Route.Medication)
    // Two medicines are planned, so this shows that the link follows the dose that was pressed.
    await see(/Omeprazole/)
  },
  taking('Letrozole', 'Omeprazole'),
)

walk(
  'a coming appointment cannot be attended, and takes no note that is too long',
  async () => {
    await openSchedule()
    await pressTestId('mycare-date-2026-06-18')
    await press(/Wig fitting/)
    await see('Scheduled for 11:00 on 18 Jun')
    isAbsent('Mark as attended')

    await press('Edit a note')
    // 801 characters are one too many and block saving, while 800 are still allowed.
    await type('Note (optional):', 'x'.repeat(801))
    await see("Note can't be more than 800 characters long")
    expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled()
    await type('Note (optional):', 'x'.repeat(800))
    expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled()
  },
  {
    signedInAs: 'empty',
    prepare: (control) =>
      carePlan(control).addAppointment({
        startDate: '2026-06-18T15:00:00Z',
        appointmentType: 'OTHER',
        appointmentTypeCustom: 'Wig fitting',
      }),
  },
)

walk(
  'an appointment without a note does not get that of the one opened before',
  async () => {
    await openSchedule()
    await press(/Scan/)
    await press('Mark as attended')
    // The failed log leaves this appointment's modal behind, and the next one is opened straight
    // after it. "Bring the letter" must not carry over to an appointment that has no note.
    await see(/don’t know whether this worked/)
    await press(/Surgery/)
    await see('Nothing')
  },
  {
    signedInAs: 'empty',
    prepare: (control) => {
      const appointments = [
        anAppointment('a', '2026-06-17T08:00', { notes: 'Bring the letter' }),
        anAppointment('b', '2026-06-17T09:00', { appointmentType: 'SURGERY' }),
      ]
      // Despite its name, fail can also give a good answer: status 200 with a body replaces the
      // schedule by these two appointments.
      return control.fail(
        { path: '/current/schedule', status: 200, body: { ...noEvents, appointments } },
        { path: '/log', status: 500 },
      )
    },
  },
)

walk(
  'questionnaires say how they stand, and logs from abroad can be read in their zone',
  async () => {
    await openSchedule()
    await see('EQ-5D questionnaire')
    await see('Overdue by 1 day')
    // 37.5 percent is shown rounded down.
    await see('37% complete')
    await see('(taken at 08:00)')
    await press('Show time zones', 'switch')
    // 08:00 at UTC-4 is 12:00 in UTC, which is 13:00 in London in June.
    await see('13:00 BST')
    await see("It's 10:00 EDT now")
  },
  {
    signedInAs: 'empty',
    prepare: async (control) => {
      const plan = carePlan(control)
      await plan.addMedication({ name: 'Letrozole' })
      await plan.logDose((await plan.doses('2026-06-17'))[0], { timezone: 'Europe/London' })
      await plan.addQuestionnaire({ date: '2026-06-16T00:00:00Z' })
      await plan.addQuestionnaire({
        date: '2026-06-17T00:00:00Z',
        questionnaireType: 'Sleep diary',
        questionnaireTypeId: 'sleep',
        percentComplete: 37.5,
      })
    },
  },
)

for (const [who, showHint, welcome] of [
  ['a newcomer', true, "Let's get going"],
  ['who has had plans', false, /^There is nothing on this day/],
] as const) {
  walk(
    `${who} is told that the day could not be loaded, and only once it is known that it is free`,
    async ({ control }) => {
      await openSchedule()
      await see("Sorry, we couldn't load this just now.")
      // As long as the fetch has failed nobody knows whether the day is free, so the welcome must
      // stay away.
      isAbsent(welcome)
      // Has to come before "Retry", which would otherwise meet the same failure.
      await control.heal()
      await press('Retry')
      await see(welcome)
      isAbsent("Sorry, we couldn't load this just now.")
    },
    {
      signedInAs: 'empty',
      stored: { myCare: { showHint } },
      prepare: (control) => control.fail({ path: '/current/schedule', status: 500 }),
    },
  )
}

walk(
  'the buttons and the modals of two doses of one medicine tell them apart',
  async () => {
    await openSchedule()
    await press('09:00, Overdue')
    await see('Scheduled for 09:00 on 17 Jun')
    await press('Mark as taken')
    // The clock is near 10:00, yet an overdue dose is taken at the 09:00 at which it was due. The
    // label changes with it, and still names one button.
    await press('09:00, (taken at 09:00)')
    await press('Close')
    await press('21:00, Upcoming')
    await see('Scheduled for 21:00 on 17 Jun')
    await press('Close')
    await press('15:00, Upcoming')
    await see('Scheduled for 15:00 on 17 Jun')
  },
  {
    signedInAs: 'empty',
    prepare: async (control) => {
      const plan = carePlan(control)
      await plan.addMedication({ name: 'Capecitabine', schedule: { times: ['09:00', '21:00'] } })
      // 19:00 in UTC puts the appointment at 15:00, between the two doses.
      await plan.addAppointment({ startDate: '2026-06-17T19:00:00Z' })
    },
  },
)

walk(
  'a screen reader is put back on the dose once its log has ended, unless its modal has come back',
  async () => {
    await openSchedule()
    // Clears the calls made while the screen opened, so that the list below begins with the log.
    const read = jest.mocked(AccessibilityInfo.sendAccessibilityEvent).mockClear()
    const cardsRead = () =>
      read.mock.calls.map(([card]) => (card as unknown as ReactTestInstance).props.testID)
    await press(/Letrozole/)
    await press('Mark as skipped')
    await press('Other', 'radio')
    await press('Confirm')
    await type('Reason for skipping', 'Left it at home')
    await press('Confirm')
    await press('Continue')
    // One event, on the card with its new status, so the focus returns once and after the card has
    // changed.
    expect(cardsRead()).toEqual(['details-medication-Letrozole-status_skipped'])

    read.mockClear()
    await press(/Letrozole/)
    await press('Un-skip')
    await wait(1000)
    // Un-skipping brings the modal back, so the focus must not go to the card behind it. The next
    // button is pressed in that same modal.
    expect(cardsRead()).toEqual([])
    await press('Mark as taken')
    await see('(taken at 08:00)')
    expect(cardsRead()).toEqual(['details-medication-Letrozole-status_taken'])
  },
  taking('Aspirin', 'Letrozole', 'Omeprazole'),
)

walk(
  'a newcomer is pointed to the add menu until a day holds something',
  async () => {
    await openSchedule()
    await see("Let's get going")
    await press('Add to your schedule')
    await press('Ondansetron, 10 mg')
    await see('Take medication')
    // An as-needed medicine has no due time, so its modal must not name one.
    isAbsent(/^Scheduled for/)
    await press('Cancel')

    await pressTestId('mycare-date-2026-06-18')
    await see('Scan')
    isAbsent("Let's get going")
    await press('Add to your schedule')
    await see('Log as required medication')
    // The menu of tomorrow does not offer the dose itself.
    isAbsent('Ondansetron, 10 mg')
    await pressTestId('CancelAddScheduleItem')
    await arriveAt(Route.DailySchedule)
  },
  {
    signedInAs: 'empty',
    stored: { myCare: { showHint: true } },
    prepare: async (control) => {
      const plan = carePlan(control)
      await plan.addMedication({ name: 'Ondansetron', frequency: 'AS_NEEDED', schedule: undefined })
      await plan.addAppointment({ startDate: '2026-06-18T15:00:00Z' })
    },
  },
)

walk(
  'a log modal without its record makes way for the next',
  async ({ dispatch, getState }) => {
    await dispatch(setModal('LOG_MEDICATION_MODAL'))
    await dispatch(setModal('LOG_MEDICATION_GROUP_MODAL'))
    await dispatch(setModal('LOG_APPOINTMENT_MODAL'))
    // None of the three modals has a record to show. If one of them stayed, the current modal
    // would never become null.
    await waitFor(() => expect(getCurrentModal(getState())).toBeNull())
  },
  { signedInAs: 'empty' },
)
