/*
 * Walks the course screens the way a patient would, by pressing what is shown, and then compares
 * the stored progress or the screen reached with what those presses should have led to. The walks
 * differ mainly in the progress seeded before sign-in and in whether a backend failure is switched
 * on. Those about the sleep course share two steps in a fixed order: the log date is dispatched
 * first, then the sleep form is filled in and the offered course accepted.
 */
import { act, screen } from '@testing-library/react-native'

import { globalGoBack } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { setSelectedLogDate } from '@/tracking/log/actions'
import { readProgress, seedProgress } from '@e2e/courses/storedProgress'
import { arriveAt, goTo, press, pressTestId, see, wait } from '@walks/support/person'
import { pickDate } from '@walks/support/pickDate'
import { walk } from '@walks/support/walk'

const twoUnderWay = {
  signedInAs: 'empty',
  prepare: seedProgress({ 'ENERGY-COURSE': 1, 'CALM-COURSE': 11 }),
} as const

walk(
  'starting a course completes none of its steps; reading the first one does',
  async ({ control }) => {
    await wait(1500)
    await press(/Sleep better/)
    await press('Start the course')
    await see('A steady morning')
    // Progress is read before Continue, because that press is what raises it from 0 to 1.
    expect(await readProgress(control, 'SLEEP-COURSE')).toBe(0)
    await press('Continue')
    await see('Great job, Tom!')
    await press('OK')
    await see('1 out of 5 days complete')
    await arriveAt('DashboardStackNavigator')
  },
  { signedInAs: 'empty' },
)

walk(
  'a third course is refused, and a course stops only once that is confirmed',
  async ({ control, getState }) => {
    await goTo(Route.CoursesAll)
    await press(/Moving gently/)
    await press('Gotcha')
    await wait()
    // A query looks once and does not wait, so the pause above gives a wrongly started course time
    // to appear.
    expect(screen.queryByRole('button', { name: 'Stop taking Moving gently' })).toBeNull()
    // The order matters: keeping the course must leave its 11 steps for the second round to reset
    // to 0.
    for (const [answer, progress] of [
      ['Keep the course', 11],
      ['Stop taking this course', 0],
    ] as const) {
      await press('Stop taking Twelve days of calm')
      await press(answer)
      await wait()
      expect(await readProgress(control, 'CALM-COURSE')).toBe(progress)
      expect(getState().courses.courseToDismiss).toBeNull()
    }
  },
  twoUnderWay,
)

walk(
  'the end of a course asks for feedback, and its steps can be read again',
  async () => {
    await goTo(Route.CoursesAll)
    // The anchor leaves out the button "Stop taking Twelve days of calm", which holds the same
    // name. With 11 steps seeded, the next Continue completes the twelfth.
    await press(/^Twelve days of calm/)
    await press('Continue')
    await press('Leave feedback')
    await arriveAt(Route.FeedbackRoot)
    await goTo(Route.CoursesAll)
    await press(/^Twelve days of calm/)
    await press(/^Arriving/)
    await press('Read Introduction', 'link')
    await see('Start the course')
  },
  twoUnderWay,
)

async function acceptSleepCourse() {
  await goTo(Route.LogSleep)
  await pressTestId('mood-0.5')
  await pickDate('sleepWakeUpTime', '2026-06-15T06:05-04:00')
  await press('Save')
  await press('Yes, please')
}

const nightBefore = setSelectedLogDate({ selectedDate: '2026-06-15' })

walk(
  'the sleep course opens above the list with the bad night',
  async ({ dispatch }) => {
    await dispatch(nightBefore)
    await acceptSleepCourse()
    await see('Towards quieter nights')
    await act(async () => globalGoBack())
    await arriveAt(Route.SleepLogsList)
    // Waking at 06:05 after 8h 05min puts the start of the night at 22:00 on the evening before.
    await see('8h 05min')
  },
  { signedInAs: 'empty' },
)

walk(
  'a sleep course that cannot be loaded says so, and opens on a retry',
  async ({ control, dispatch }) => {
    await dispatch(nightBefore)
    await control.fail({ path: 'content/sleep-course-0', status: 500 })
    await acceptSleepCourse()
    await see(/couldn't load/)
    // Healing comes before Retry, or the second attempt would meet the same 500.
    await control.heal()
    await press('Retry')
    await see('Towards quieter nights')
  },
  { signedInAs: 'empty' },
)

walk(
  'a sleep course that would be the third is refused over that list',
  async ({ dispatch }) => {
    await dispatch(nightBefore)
    await acceptSleepCourse()
    await press('Gotcha')
    await arriveAt(Route.SleepLogsList)
  },
  twoUnderWay,
)

walk(
  'a step that is open on Home is still there once the sleep course was opened in Track',
  async ({ dispatch }) => {
    await wait(1500)
    await press(/^Saving your energy/)
    await see('Choose what matters')
    await dispatch(nightBefore)
    await acceptSleepCourse()
    await see('Towards quieter nights')
    // Going back three times passes the list and Track before it reaches the step left open on
    // Home.
    for (const route of [Route.SleepLogsList, Route.Track, Route.CoursesStep] as const) {
      await act(async () => globalGoBack())
      await arriveAt(route)
    }
    await see('Choose what matters')
    await press('Previous step', 'link')
    await see('Know your day')
  },
  { signedInAs: 'empty', prepare: seedProgress({ 'ENERGY-COURSE': 1 }) },
)
