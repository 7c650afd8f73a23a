/*
 * Walks the reports home: its calendar, its period, its cards and the bubble that leads to it. The
 * walks drive the app by presses, by dispatched start dates and by a clock set close to midnight
 * or to a Friday. Some change, delay or count the server's answers, to tell apart what is empty,
 * what cannot be read and what arrives too late. One flag is shared between a walk and the answers
 * it receives, and that walk resets it at its start.
 */
import { screen } from '@testing-library/react-native'
import { Platform } from 'react-native'

import { globalGetCurrentRoute } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { setReportsStartDate } from '@/reports/actions'
import { carePlan } from '@e2e/schedule/carePlan'
import { seedLogs } from '@e2e/tracking/storedLogs'
import {
  arriveAt,
  goTo,
  leaveAndReturn,
  press,
  pressBackKey,
  pressTestId,
  see,
  wait,
} from '@walks/support/person'
import { walk } from '@walks/support/walk'

const BUBBLE = /Check the summary of your/
const RED_LEGEND = 'These are the days you reported having high severity symptoms.'
const PLUM_LEGEND = 'These are the days you logged any symptoms or activities.'

/**
 * Shared by the two walks about the bubble. The const assertion keeps 'empty' a literal, as a
 * plain string would not fit the accounts a walk accepts.
 */
const aFriday = {
  signedInAs: 'empty',
  startsAt: '2026-06-19T10:00-04:00',
  stored: { reports: { isReportsSummaryNotificationVisible: '' } },
} as const

walk(
  'the summary leads to a full day and to an empty one, and keeps nothing of either',
  async ({ getState }) => {
    await goTo(Route.ReportsRoot)
    await see('Medication adherence')
    await pressTestId('day-2026-06-13')
    await see('13 June 2026')
    await see('Your average feeling of coping')
    await see('Capecitabine')
    await press('Back to Reports')
    await arriveAt(Route.ReportsRoot)
    // Going back has to clear the selected day, or the next visit would start from the old one.
    expect(getState().reports.selectedDay.date).toBeNull()

    await pressTestId('day-2026-07-02')
    await see('No sleep was logged on 2 Jul 2026')
    await press('Back to Reports')
    // The calendar stays on the month of the day last pressed, here July.
    await see('July 2026')
  },
  { signedInAs: 'demo' },
)

/**
 * Off Android the first entry is false, as there is no back key to press, and the loop below
 * passes over it.
 */
const waysOut = {
  'the back key': Platform.OS === 'android' && pressBackKey,
  'another tab': () => pressTestId('TrackTab'),
  'the card of a report': () => press('See all: Weight'),
}

for (const [way, leave] of Object.entries(waysOut)) {
  if (!leave) continue
  walk(
    `a pressed day that is still on its way opens for nobody who has left by ${way}`,
    async ({ control }) => {
      await goTo(Route.ReportsRoot)
      await see('Weight')
      // The delay is set before the press, so that the day's answer is still 3 seconds away when
      // the person leaves.
      await control.fail({ path: '2026-06-13', delay: 3000 })
      await pressTestId('day-2026-06-13')
      await leave()
      // Waits longer than the 3 seconds of delay, so the late answer has had its chance to open
      // the day. A shorter wait would pass without proving anything.
      await wait(5000)
      expect(globalGetCurrentRoute()?.name).not.toBe(Route.ReportsDailyReport)
    },
    { signedInAs: 'demo' },
  )
}

walk(
  'the legend explains the symptom marks that have been on show, and a marked day tells the minutes',
  async () => {
    await goTo(Route.ReportsRoot)
    await see('Nausea')
    // Neither legend is there on arrival. The red one comes with May, where the grade 3 nausea of
    // 30 May lies, and then remains when June is shown again.
    expect(screen.queryByText(RED_LEGEND)).toBeNull()
    expect(screen.queryByText(PLUM_LEGEND)).toBeNull()
    await press('May 2026')
    await see(RED_LEGEND)
    await press('June 2026')
    await see('June 2026')
    expect(screen.getByText(RED_LEGEND)).toBeOnTheScreen()
    await pressTestId('day-2026-06-05')
    await see('20 mins')
  },
  {
    signedInAs: 'empty',
    startsAt: '2026-06-10T10:00-04:00',
    prepare: (control) =>
      seedLogs(
        control,
        ['NAUSEA', '2026-05-30T09:00', { grade: 3 }],
        ['WALKING', '2026-06-05T09:00', { durationMins: 20 }],
        ['NAUSEA', '2026-06-10T09:00', { grade: 1 }],
      ),
  },
)

walk(
  'a field of the period that is opened asks for the report again',
  async ({ control, dispatch }) => {
    await goTo(Route.ReportsRoot)
    await dispatch(setReportsStartDate('2026-05-01T04:00:00.000Z'))
    await wait()
    // Changing the start may itself fetch the report. Those requests are waited for and forgotten,
    // so that the count below holds only what opening the field has caused.
    await control.forgetRequests()
    await press('First day, 01 May 2026')
    await wait()
    const requests = await control.requests()
    expect(requests.filter((request) => request === 'GET /api/v1/reports')).toHaveLength(1)
  },
  { signedInAs: 'empty' },
)

walk(
  'a chosen period outlasts midnight',
  async ({ dispatch }) => {
    await goTo(Route.ReportsRoot)
    await dispatch(setReportsStartDate('2026-05-01T04:00:00.000Z'))
    // The clock starts 10 seconds before midnight, so 15 seconds carry it into 18 June. The chosen
    // first day must not move with the date.
    await wait(15_000)
    await screen.findByRole('button', { name: 'First day, 01 May 2026' })
  },
  { signedInAs: 'empty', startsAt: '2026-06-17T23:59:50-04:00' },
)

walk(
  'a chosen period ends with the visit, also when a reminder leads out of it',
  async ({ dispatch }) => {
    await goTo(Route.ReportsRoot)
    await dispatch(setReportsStartDate('2026-05-01T04:00:00.000Z'))
    // Leaves by navigation rather than by the back button. On return the first day is 3 June
    // again, not the chosen 1 May.
    await goTo(Route.DailySchedule)
    await goTo(Route.ReportsRoot)
    await screen.findByRole('button', { name: 'First day, 03 Jun 2026' })
  },
  { signedInAs: 'empty' },
)

walk(
  'a newcomer is told once that nothing is logged yet, and is led to Track',
  async () => {
    await goTo(Route.ReportsRoot)
    await see(/Nothing is logged for these days yet/)
    // The welcome takes the place of the empty notes on the cards, so the two must not appear
    // together.
    expect(screen.queryByText(/No logs found/)).toBeNull()
    await press('Start tracking')
    await arriveAt(Route.Track)
  },
  { signedInAs: 'empty' },
)

walk(
  'who logged as-needed doses alone finds them on their card and in its list, without an adherence',
  async () => {
    await goTo(Route.ReportsRoot)
    await see('As required medications')
    // As-needed doses have no schedule to be measured against, so neither an adherence nor a
    // percentage may be shown, here or in the list.
    expect(screen.queryByText('Medication adherence')).toBeNull()
    await press('See all: Logged medications')
    await see('As needed medications')
    await see(/^Morphine/)
    expect(screen.queryByText(/adherence|%/)).toBeNull()
  },
  {
    signedInAs: 'empty',
    prepare: (control) => carePlan(control).takeAsNeeded('Morphine', '2026-06-16T09:00:00-04:00'),
  },
)

type Lists = Record<'symptoms' | 'temperatures', object[]>

/**
 * Spoils a report in two ways. Symptoms and temperatures stay lists but hold words where numbers
 * belong, while the weights hold a null instead of an entry. The rest of the report passes through
 * unchanged.
 */
const withUnreadable = ({ symptoms, temperatures, ...report }: Lists) => ({
  ...report,
  symptoms: symptoms.map((symptom) => ({ ...symptom, grade: 'high' })),
  temperatures: temperatures.map((group) => ({ ...group, avg: 'warm' })),
  weights: [null],
})

walk(
  'a figure that cannot be read is left out of a report, and a list that cannot be read is not empty',
  async () => {
    await goTo(Route.ReportsRoot)
    await see('Medication adherence')
    // The pieces of each text are joined first, so that a figure and its unit are judged as the
    // one text a person reads.
    const texts = screen.queryAllByText(/./).map(({ children }) => children.join(''))
    expect(texts).toContain('Temperature')
    expect(texts).not.toContain('Average temperature')
    // An unreadable figure must not turn into a zero or NaN, nor an unreadable list into an empty
    // one.
    expect(texts.filter((text) => /^0|Grade 0|NaN|No logs found/.test(text))).toEqual([])
    // Only the weights fail as a list. The symptoms and temperatures lose a figure but keep their
    // cards.
    expect(screen.getAllByText(/couldn't load this/)).toHaveLength(1)
    expect(screen.getByText(/couldn't update this report/)).toBeOnTheScreen()
  },
  {
    signedInAs: 'demo',
    // Matches the end of the path, so the report of a single day, whose path ends in its date, is
    // left as it is.
    changeAnswer: (answer, path) =>
      path.endsWith('/reports') ? withUnreadable(answer as Lists) : answer,
  },
)

const unknown = { adherence: null, taken: null, total: null, skipped: null, asNeeded: null }

walk(
  'only what cannot be read is unknown, and all else that is empty says so',
  async () => {
    await goTo(Route.ReportsRoot)
    await see('Nausea')
    // One for the weights and one for the medication adherence, the two parts that are spoilt
    // below. The lists that are merely empty say so instead.
    expect(screen.getAllByText(/couldn't load this/)).toHaveLength(2)
    expect(screen.getAllByText(/^No logs found/).length).toBeGreaterThan(2)
  },
  {
    signedInAs: 'empty',
    prepare: (control) => seedLogs(control, ['NAUSEA', '2026-06-15T09:00', { grade: 1 }]),
    changeAnswer: (answer, path) =>
      path.endsWith('/reports')
        ? { ...(answer as object), weights: [null], medicationAdherence: unknown }
        : answer,
  },
)

/**
 * Read by changeAnswer at each request, so the walk can mend the day's answer between two of them.
 * It lives outside the walk because the options cannot reach the walk's own variables.
 */
let isDayWhole = false

walk(
  'a day of which one list cannot be read says only that, and Retry brings it',
  async () => {
    isDayWhole = false
    await goTo(Route.ReportsRoot)
    await see('Nausea')
    await pressTestId('day-2026-06-15')
    await see("We couldn't load all of this day's report.")
    expect(screen.getAllByText(/couldn't load this just now/)).toHaveLength(1)
    await see('No sleep was logged on 15 Jun 2026')
    // Has to be set before Retry is pressed, or the second answer would lack the weights as well.
    isDayWhole = true
    await press('Retry')
    await see('70.0 kg')
    expect(screen.queryByText(/couldn't load/)).toBeNull()
  },
  {
    signedInAs: 'empty',
    prepare: (control) =>
      seedLogs(
        control,
        ['NAUSEA', '2026-06-15T09:00', { grade: 1 }],
        ['WEIGHT', '2026-06-15T09:00', { value: 70 }],
      ),
    changeAnswer: (answer, path) =>
      path.endsWith('/reports/2026-06-15') && !isDayWhole
        ? { ...(answer as object), weights: [null] }
        : answer,
  },
)

walk(
  'the period goes on to the new day under the eyes of who reads on past midnight',
  async () => {
    await goTo(Route.ReportsRoot)
    await screen.findByRole('button', { name: /day, 17 Jun 2026/ })
    // Crosses midnight, 10 seconds after the start, without leaving the screen. Here no period was
    // chosen, so its last day moves on from 17 to 18 June.
    await wait(25_000)
    await screen.findByRole('button', { name: /day, 18 Jun 2026/ })
  },
  { signedInAs: 'empty', startsAt: '2026-06-17T23:59:50-04:00' },
)

walk(
  'on a Friday the bubble leads to the past week',
  async () => {
    await leaveAndReturn()
    await press(BUBBLE)
    await arriveAt(Route.ReportsRoot)
    // Seven days before Friday, 19 June.
    await screen.findByRole('button', { name: /day, 12 Jun 2026/ })
    expect(screen.queryByText(BUBBLE)).toBeNull()
  },
  aFriday,
)

walk(
  'the bubble goes by itself, and does not come again',
  async () => {
    await leaveAndReturn()
    await see(BUBBLE)
    // Nothing is pressed in these 10 seconds: the bubble has to go by itself, and the second
    // return must not bring it back.
    await wait(10_000)
    await leaveAndReturn()
    expect(screen.queryByText(BUBBLE)).toBeNull()
  },
  aFriday,
)
