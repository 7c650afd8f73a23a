import { race } from 'redux-saga/effects'

import { trackEvent } from '@/core/analytics/trackEvent'
import { put, takeFirst } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { sendAndWait } from '@/core/requests/sendAndWait'
import type { Steering } from '@/core/requests/types'
import { getContentRequest } from '../pages/requests'
import type { ContentPage } from '../pages/types'
import {
  clearSelectedCourseStep,
  openCourse,
  openCourseStep,
  openSleepCourse,
  setCourseStep,
} from './actions'
import type { Course, CourseWithProgress } from './types'

export const linkOf = ({ content }: Course, step: number) => `${content}-${step}`

/** The page of a link, or nothing when it could not be loaded. */
export const fetchPage = (contentLink: string, manner?: Steering): Steps<ContentPage | undefined> =>
  sendAndWait(getContentRequest({ contentLink, ...manner }))

/** Makes a step the selected one, unless its page fails or the user has gone elsewhere by then. */
export function* showStep(
  course: CourseWithProgress,
  currentStep: number,
  link = linkOf(course, currentStep),
): Steps<boolean> {
  const { page }: { page?: ContentPage } = yield race({
    page: fetchPage(link),
    left: takeFirst(clearSelectedCourseStep, openCourse, openCourseStep, openSleepCourse),
  })
  if (page) yield* put(setCourseStep({ ...course, ...page, currentStep }))
  return !!page
}

export const trackOpening = ({ name }: Course, step: number) =>
  trackEvent('openedCourseStep', { courseName: name, step })
