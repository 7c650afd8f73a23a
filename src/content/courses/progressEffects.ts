import type { UserFlag } from '@/accounts/user/types'
import { trackEvent } from '@/core/analytics/trackEvent'
import { onEachInTurn, onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { setModal } from '@/core/modals/actions'
import { toInstant } from '@/core/time/instants'
import { crashReporting } from '@/platform/crashReporting'
import {
  getCourseStep,
  goCourseStepBack,
  proceedToNextCourseStep,
  removeCourse,
  updateCoursesPreviews,
} from './actions'
import { changeFlags } from './flagEffects'
import { NOT_STARTED, withProgress, withStepCompleted } from './flags'
import { leaveStepScreen } from './leaveStepScreen'
import { showStep, trackOpening } from './pageEffects'
import { checkDateBlockingCondition, isEnrolled, isFinished } from './progress'
import { getCourse, getSelectedCourseStep } from './selectors'
import type { CourseStep } from './types'

function* saveProgress({ id, currentStep }: CourseStep) {
  const completed = { progress: currentStep, date: toInstant(Date.now()) }
  const complete = (flags: UserFlag[]) => withStepCompleted(flags, id, completed)
  return yield* changeFlags(complete, { isWaitedFor: false })
}

function* openNextStep(step: CourseStep, newStep: number): Steps {
  yield* showStep(step, newStep)
  const isStart = newStep === 1 && !isEnrolled(step)
  if (isStart) yield* trackEvent('startedCourse', { courseName: step.name })
  yield* trackOpening(step, newStep)
}

function* rereadFinishedCourse(step: CourseStep, newStep: number): Steps {
  if (newStep <= step.amountOfSteps) return yield* openNextStep(step, newStep)
  yield* trackEvent('finishedCourse', { courseName: step.name })
  leaveStepScreen()
}

/** The furthest step reached: it is saved, and then either praised or followed by the next. */
function* completeStep(step: CourseStep, newStep: number): Steps {
  const isBlocked = checkDateBlockingCondition(step, Date.now())
  const { isSaved, isReadBack } = yield* saveProgress(step)
  const isStillOpen = (yield* select(getSelectedCourseStep))?.id === step.id
  if (!isSaved || !isStillOpen) return
  if (step.currentStep === step.amountOfSteps) yield* put(setModal('COMPLETED_COURSE_MODAL'))
  else if (isBlocked) yield* put(setModal('COMPLETED_COURSE_STEP_MODAL'))
  else if (isReadBack) yield* openNextStep(step, newStep)
}

function* moveOn(step: CourseStep, newStep: number): Steps {
  if (isFinished(step)) yield* rereadFinishedCourse(step, newStep)
  else if (step.currentStep < step.progress) yield* openNextStep(step, newStep)
  else yield* completeStep(step, newStep)
}

function* onGetCourseStep({ payload }: ActionOf<typeof getCourseStep>): Steps {
  const step = yield* select(getSelectedCourseStep)
  try {
    if (step?.content !== payload.content) return
    yield* moveOn(step, payload.newStep)
    yield* put(updateCoursesPreviews())
  } catch (error) {
    crashReporting.captureException(error, { level: 'error', tags: { courseId: step?.id ?? '' } })
  } finally {
    payload.onEnd?.()
  }
}

function* onRemoveCourse({ payload: courseId }: ActionOf<typeof removeCourse>): Steps {
  // A stop that has waited for its turn may have outlived the sign-in.
  if (!(yield* select(getCourse(courseId)))) return
  const stop = (flags: UserFlag[]) => withProgress(flags, courseId, NOT_STARTED)
  yield* changeFlags(stop, { updatePreviews: true })
}

function* onProceedToNextStep({ payload }: ActionOf<typeof proceedToNextCourseStep>): Steps {
  const step = yield* select(getSelectedCourseStep)
  if (!step) return payload.onEnd?.()
  yield* put(getCourseStep({ ...payload, newStep: step.currentStep + 1, content: step.content }))
}

function* onGoStepBack({ payload }: ActionOf<typeof goCourseStepBack>): Steps {
  const step = yield* select(getSelectedCourseStep)
  if (step && step.currentStep > 0) yield* showStep(step, step.currentStep - 1)
  payload.onEnd?.()
}

export function* progressSaga(): Steps {
  yield* onEvery(proceedToNextCourseStep, onProceedToNextStep)
  yield* onEvery(goCourseStepBack, onGoStepBack)
  // Each posts the whole list of flags: side by side, the second would undo the first.
  yield* onEachInTurn([getCourseStep, removeCourse], (action) =>
    getCourseStep.match(action) ? onGetCourseStep(action) : onRemoveCourse(action),
  )
}
