/*
 * Walks a signed-in patient from the reports screen into the detail screens of single reports and
 * checks the figures, colours and charts shown there. A walk first stores its logs or medication
 * plan through the control it is handed, then opens a screen and reads it like a person would.
 * Charts have to be drawn by hand before their marks can be found, and colours are compared with
 * the theme, as they tell a normal value from an alarming one. Expected numbers follow from the
 * seeded values, so a changed seed needs changed expectations.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native'
import { State } from 'react-native-gesture-handler'
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils'

import { Route } from '@/core/navigation/routes'
import { setReportsStartDate } from '@/reports/actions'
import { appColors } from '@/ui/theme/colors'
import { patients } from '@backend/accounts/patients'
import { carePlan } from '@e2e/schedule/carePlan'
import { seedLogs } from '@e2e/tracking/storedLogs'
import type { Seed } from '@e2e/tracking/storedLogs'
import { arriveAt, goTo, press, see, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

/**
 * Gives the options of a walk that needs stored logs and nothing else. Walks that must also change
 * settings or plan medicines write their own prepare instead.
 */
const withLogs = (...seeds: Seed[]): Parameters<typeof walk>[2] => ({
  signedInAs: 'empty',
  prepare: (control) => seedLogs(control, ...seeds),
})

/** Jest lays nothing out, and a chart waits for its width, and then tells its figures too. */
async function drawChart(name: string) {
  // The name is matched as a prefix, because a chart's label may go on with its figures. It goes
  // into the expression unescaped, so a name with special characters would have to be escaped
  // first.
  const chart = await screen.findByRole('img', { name: new RegExp(`^${name}`) })
  fireEvent(chart, 'layout', { nativeEvent: { layout: { width: 340, height: 200 } } })
  return within(chart)
}

const marksIn = (color: string) => `chartMarks-${color}`

/**
 * Takes the last match, since the same text can stand on the screen more than once, and checks the
 * colour of that one alone.
 */
async function seeIn(color: string, text: string) {
  expect((await see(text)).at(-1)).toHaveStyle({ color })
}

async function openDetails(card: string) {
  await goTo(Route.ReportsRoot)
  await press(`See all: ${card}`)
}

walk(
  'reads temperatures of both units on their card and in detail',
  async () => {
    await goTo(Route.ReportsRoot)
    // 98.6 °F is (98.6 - 32) × 5 / 9 = 37.0 °C, and the mean of 37.0 and 37.6 is 37.3. An average
    // that mixed the units would be far off.
    await screen.findByTestId('temperatureAvg-37.3')
    const summary = await drawChart('Temperature')
    // The card draws no red marks, although 37.6 is written in red on the detail screen that
    // follows.
    expect(summary.queryByTestId(marksIn(appColors.accent_redAlert))).toBeNull()
    await press('See all: Temperature')

    await seeIn(appColors.accent_redAlert, '37.0°C - 37.6°C')
    await seeIn(appColors.accent_redAlert, '1 day')
    await seeIn(appColors.primary_purple, '0 days')
    await seeIn(appColors.accent_redAlert, '37.6 °C')
    await seeIn(appColors.primary_purple, '37.0 °C')
    // Oldest first: 23:45 belongs to 15 June and 00:30 to 17 June. Sorting by the clock alone
    // would turn them round.
    const times = screen.getAllByText(/^\d\d:\d\d$/)
    expect(times.map(({ children }) => children[0])).toEqual(['23:45', '00:30'])

    const chart = await drawChart('Temperature')
    expect(chart.getByTestId(marksIn(appColors.primary_purple))).toBeOnTheScreen()
    expect(chart.queryByTestId(marksIn(appColors.accent_redAlert))).toBeNull()

    await press('Back to Reports')
    await arriveAt(Route.ReportsRoot)
  },
  {
    signedInAs: 'empty',
    prepare: async (control) => {
      const measureIn = (temperatureUnit: string) =>
        control.sendAs(patients.empty.email, 'PATCH', 'api/v1/current', { temperatureUnit })
      // The unit is switched before each log is seeded, so one is stored under Fahrenheit and the
      // other under Celsius. The order matters at the end too: the account is left on Celsius,
      // which is what the screen is expected to show.
      await measureIn('fahrenheit')
      await seedLogs(control, ['TEMPERATURE', '2026-06-15T23:45', { value: '98.6' }])
      await measureIn('celsius')
      await seedLogs(control, ['TEMPERATURE', '2026-06-17T00:30', { value: 37.6 }])
    },
  },
)

walk(
  'pinches and drags the weights of a long period',
  async ({ dispatch }) => {
    await openDetails('Weight')
    // Moves the start back to midnight of 1 May at UTC-4, so that the log of 1 May falls into the
    // period. Only with both logs is the average (72 + 70) / 2 = 71.0 kg.
    await act(async () => dispatch(setReportsStartDate('2026-05-01T04:00:00.000Z')))
    await see('1 May 2026')
    await see('71.0 kg')
    const chart = await drawChart('Weight')
    // Reads the horizontal place of the first mark: the path data starts with a command letter,
    // which slice drops, and parseFloat stops after the first number. It queries anew at each
    // call, so it gives the place after the latest gesture.
    const firstPlace = () =>
      parseFloat(chart.getByTestId(marksIn(appColors.primary_purple)).props.d.slice(1))
    const atFirst = firstPlace()

    // Plays a whole gesture: it begins and becomes active at the start values, moves to the end
    // values and ends there. The act around it lets the chart render the result before the next
    // reading.
    const gesture = (testId: string, start: object, end: object) =>
      act(async () =>
        fireGestureHandler(getByGestureTestId(testId), [
          { state: State.BEGAN, ...start },
          { state: State.ACTIVE, ...start },
          { state: State.ACTIVE, ...end },
          { state: State.END, ...end },
        ]),
      )
    await gesture('chartPinch', { scale: 1, focalX: 200 }, { scale: 2, focalX: 200 })
    // Zooming by 2 around x = 200 doubles the distance to that point. A mark at 20 is 180 away, so
    // it lands 360 away, at -160.
    expect(200 - firstPlace()).toBeCloseTo(2 * (200 - atFirst), 1)

    const zoomedIn = firstPlace()
    await wait(100)
    await gesture('chartPan', { translationX: 0 }, { translationX: 30 })
    // The drag is measured from the zoomed place and adds its 30 as they are, not multiplied by
    // the zoom.
    expect(firstPlace()).toBeCloseTo(zoomedIn + 30, 1)
  },
  withLogs(
    ['WEIGHT', '2026-05-01T08:00', { value: 72 }],
    ['WEIGHT', '2026-06-16T08:00', { value: 70 }],
  ),
)

walk(
  'reads wellbeing and blood pressures',
  async () => {
    await goTo(Route.ReportsRoot)
    const wellbeing = await drawChart('Your wellbeing')
    // The only feeling logged is '0.00', so this also proves that a zero is drawn as a value and
    // not taken for a missing one.
    expect(wellbeing.getByTestId(marksIn(appColors.primary_purple))).toBeOnTheScreen()
    // The average puts the diastolic value first: (80 + 90) / 2 = 85 and (120 + 140) / 2 = 130.
    // The id of a single reading below has the systolic value first.
    await screen.findByTestId('bloodPressureAvg-85/130')

    await press('See all: Blood Pressure')
    await screen.findByTestId('bloodPressure-140/90')
    await seeIn(appColors.accent_red_1, '140/90')
    await seeIn(appColors.primary_purple, '120/80')
    const pressures = await drawChart('Blood Pressure')
    expect(pressures.getAllByTestId(/^chartMarks/)).toHaveLength(2)
  },
  withLogs(
    ['FEELING', '2026-06-16T08:00', { value: '0.00' }],
    ['BLOOD_PRESSURE', '2026-06-15T08:00', { systolic: '120', diastolic: '80' }],
    ['BLOOD_PRESSURE', '2026-06-16T08:00', { systolic: '140', diastolic: '90' }],
  ),
)

/**
 * Takes local times to the minute and completes them with seconds and the offset -04:00. The log
 * is dated by the waking, so a night counts for the day on which it ends.
 */
const slept = (bed: string, waking: string, wakeupFeeling: number | null): Seed => [
  'WAKEUP_FEELING',
  waking,
  { bedTime: `${bed}:00-04:00`, wakeupTime: `${waking}:00-04:00`, wakeupFeeling },
]

walk(
  'reads a night and an unrated nap under the day of waking',
  async () => {
    await openDetails('Sleep')
    // From 23:10 to 06:45 is 7h 35min. The nap adds 1h 30min, which makes the 9h 05min of the day.
    await screen.findByTestId('sleep-7h 35min-0.75')
    await see('16 Jun 2026')
    await see('9h 05min')
    // The nap has no rating. It must not be read as a zero, which would bring a bad feeling onto
    // the screen.
    expect(screen.getAllByText('Good')).toHaveLength(2)
    expect(screen.queryByText(/bad/i)).toBeNull()
  },
  withLogs(
    slept('2026-06-15T23:10', '2026-06-16T06:45', 0.75),
    slept('2026-06-16T13:00', '2026-06-16T14:30', null),
  ),
)

walk(
  'reads how many doses were taken, skipped and not logged',
  async () => {
    await openDetails('Logged medications')
    await see('Scheduled medications')
    await see('0.5mg')
    await see('50%')
    const counts = screen.getAllByText(/^\d\/6$/).map(({ children }) => children[0])
    // Three taken, one skipped and two left unlogged make the six, and 3/6 is the 50% above.
    expect(counts).toEqual(['3/6', '1/6', '2/6'])
    expect(screen.queryByText('As needed medications')).toBeNull()
  },
  {
    signedInAs: 'empty',
    prepare: async (control) => {
      const plan = carePlan(control)
      await plan.addMedication({ name: 'Dexamethasone', dosage: '0.50', startDate: '2026-06-12' })
      // The doses can be asked for only once the medicine is in the plan. The first is set aside
      // to be skipped, the rest are logged with the default of logDose.
      const [skipped, ...taken] = await plan.doses('2026-06-12', '2026-06-15')
      await plan.logDose(skipped, { logType: 'SKIPPED' })
      for (const dose of taken) await plan.logDose(dose)
    },
  },
)

walk(
  'lists a medicine that is taken as needed apart',
  async () => {
    await openDetails('Logged medications')
    await see('As needed medications')
    // The matches come in screen order, so the heading between the two names proves that Morphine
    // is listed beneath it and Letrozole above. Only the first piece of each text is compared,
    // hence the trailing comma.
    const names = screen.getAllByText(/Letrozole|Morphine|As needed medications/)
    expect(names.map(({ children }) => children[0])).toEqual([
      'Letrozole, ',
      'As needed medications',
      'Morphine, ',
    ])
  },
  {
    signedInAs: 'empty',
    prepare: async (control) => {
      const plan = carePlan(control)
      await plan.addMedication({ name: 'Letrozole' })
      await plan.takeAsNeeded('Morphine', '2026-06-16T09:00:00-04:00')
    },
  },
)

walk(
  'opens a symptom from the list of all, and finds no log of it in a shorter period',
  async ({ dispatch }) => {
    await openDetails('Your worst symptoms')
    await see(/between 03 Jun 2026 and 17 Jun 2026/)
    await press(/Nausea/)
    await see('This is a trend of Nausea that you logged between 3 Jun - 17 Jun.')
    await seeIn(appColors.accent_redAlert, 'Grade 3')
    // The grades of the key are hidden until it is opened, so Grade 0 can be found only after the
    // press on Key.
    expect(screen.queryByText('Grade 0')).toBeNull()
    await press('Key')
    await seeIn(appColors.primary_purple, 'Grade 0')

    // The new start leaves out the nausea of 10 June but keeps the fatigue of 16 June. The empty
    // state therefore has to be about this symptom, not about the whole period.
    await act(async () => dispatch(setReportsStartDate('2026-06-12T04:00:00.000Z')))
    await see('In this period of time, you have logged Nausea 0 times.')
    await see('No logs found for the chosen period of time.')
    expect(screen.queryByTestId(/^color_/)).toBeNull()
  },
  withLogs(
    ['NAUSEA', '2026-06-10T09:00', { grade: 3 }],
    ['FATIGUE', '2026-06-16T09:00', { grade: 4 }],
  ),
)
