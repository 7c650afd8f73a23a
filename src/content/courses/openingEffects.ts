import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { behindSpinner } from '@/core/loading/behindSpinner'
import { setModal } from '@/core/modals/actions'
import { globalNavigate, globalNavigateIn } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import {
  openCourse,
  openCourseStep,
  openSleepCourse,
  reloadCourseStep,
  setCourseStep,
} from './actions'
import { SLEEP_COURSE } from './names'
import { linkOf, showStep, trackOpening } from './pageEffects'
import { dueStep, isFinished, isOneTooMany } from './progress'
import { getCourseStepsRequest } from './requests'
import { getAllCourses, getCourse, getSelectedCourseStep } from './selectors'
import type { CoursePreview, CourseWithProgress } from './types'

const openStepAboveHome = () => globalNavigateIn(StackNavigatorRoute.Dashboard, Route.CoursesStep)

/** Whether the course may be opened; the user is told when not. */
function* admit(course: CourseWithProgress): Steps<boolean> {
  const isRefused = isOneTooMany(course, yield* select(getAllCourses))
  if (isRefused) yield* put(setModal('COURSE_UNAVAILABLE_MODAL'))
  return !isRefused
}

function* openStepList(course: CoursePreview): Steps {
  yield* put(setCourseStep({ ...course, currentStep: course.progress }))
  yield* put(getCourseStepsRequest({ contentLink: course.content }))
  globalNavigate(Route.CoursesAllSteps)
  yield* showStep(course, course.progress, linkOf(course, 0))
}

function* onOpenCourse({ payload: course }: ActionOf<typeof openCourse>): Steps {
  if (!(yield* admit(course))) return
  if (isFinished(course)) return yield* openStepList(course)
  const step = dueStep(course, Date.now())
  yield* trackOpening(course, step)
  if (yield* behindSpinner(showStep(course, step))) openStepAboveHome()
}

/** Opens the screen before the page is there, which must not show another page meanwhile. */
function* openAhead(
  course: CourseWithProgress,
  step: number,
  openScreen: () => void,
  link?: string,
) {
  yield* put(setCourseStep({ ...course, currentStep: step }))
  openScreen()
  yield* showStep(course, step, link)
}

function* onOpenSpecificStep({ payload: { item, index } }: ActionOf<typeof openCourseStep>): Steps {
  const { id = '' } = (yield* select(getSelectedCourseStep)) ?? {}
  const course = yield* select(getCourse(id))
  if (course) yield* openAhead(course, index, openStepAboveHome, item.slug)
}

function* onOpenSleepCourse(): Steps {
  const course = yield* select(getCourse(SLEEP_COURSE))
  if (!course || !(yield* admit(course))) return
  yield* openAhead(course, 0, () => globalNavigateIn(StackNavigatorRoute.Track, Route.CoursesStep))
}

function* onReloadStep({ payload }: ActionOf<typeof reloadCourseStep>): Steps {
  const step = yield* select(getSelectedCourseStep)
  if (step) yield* showStep(step, step.currentStep)
  payload.onEnd?.()
}

export function* openingSaga(): Steps {
  yield* onEvery(openCourse, onOpenCourse)
  yield* onEvery(openCourseStep, onOpenSpecificStep)
  yield* onEvery(openSleepCourse, onOpenSleepCourse)
  yield* onEvery(reloadCourseStep, onReloadStep)
}
