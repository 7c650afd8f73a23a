import type { DateLike } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import type { CourseStep, CourseWithProgress } from './types'

const COURSES_AT_A_TIME = 2

export const isEnrolled = ({ progress }: CourseWithProgress) => progress > 0

/** Also when the course has been shortened since the user went through it. */
export const isFinished = (course: CourseWithProgress) =>
  isEnrolled(course) && course.progress >= course.amountOfSteps

const isActive = (course: CourseWithProgress) => isEnrolled(course) && !isFinished(course)

export const isOneTooMany = (course: CourseWithProgress, all: CourseWithProgress[]) =>
  !isEnrolled(course) && all.filter(isActive).length >= COURSES_AT_A_TIME

const wasOnEarlierDay = ({ date }: CourseWithProgress, now: DateLike) =>
  date !== null && daysBetween(date, now) > 0

/** One step a day: whether the step after this one has to wait for another day. */
export function checkDateBlockingCondition(step: CourseStep, now: DateLike) {
  const { currentStep, progress } = step
  if (currentStep === 0 || isFinished(step) || currentStep < progress) return false
  return currentStep > progress || !wasOnEarlierDay(step, now)
}

/** The step at which a course opens. */
export const dueStep = (course: CourseWithProgress, now: DateLike) =>
  isActive(course) && wasOnEarlierDay(course, now) ? course.progress + 1 : course.progress

/** Whether the user may leaf on without completing anything. */
export function canLeafForward(step: CourseStep, now: DateLike) {
  const { currentStep, progress } = step
  if (currentStep === 0 || currentStep > progress) return false
  return currentStep < progress || wasOnEarlierDay(step, now)
}
