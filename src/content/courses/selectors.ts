import { createSelector } from '@reduxjs/toolkit'

import { getUserFlags } from '@/accounts/user/selectors'
import type { WithUser } from '@/accounts/user/types'
import { findProgress, NOT_STARTED } from './flags'
import { recommend, sortCourses, sortPages } from './order'
import type { Course, CourseStep, CourseWithProgress, WithCourses } from './types'

const getAvailableCourses = createSelector(
  [({ courses }: WithCourses) => courses.availableCourses],
  (available): Course[] =>
    Object.entries(available).map(([id, { content, number_of_steps, name }]) => ({
      id,
      content,
      amountOfSteps: number_of_steps,
      name,
    })),
)

export const getAllCourses = createSelector(
  [getAvailableCourses, getUserFlags],
  (courses, flags): CourseWithProgress[] =>
    courses.map((course) => ({ ...course, ...(findProgress(flags, course.id) ?? NOT_STARTED) })),
)

export const getCourse = (courseId: string) => (state: WithCourses & WithUser) =>
  getAllCourses(state).find(({ id }) => id === courseId)

export const getRecommendedCourses = createSelector([getAllCourses], recommend)

/** What was stored of a course, with the progress that the user has made since. */
const upToDate = <Stored extends Course>(stored: Stored, courses: CourseWithProgress[]) => ({
  ...stored,
  ...courses.find(({ id }) => id === stored.id),
})

const isStep = (stored: Partial<CourseStep>): stored is CourseStep => !!stored.id

export const getSelectedCourseStep = createSelector(
  [({ courses }: WithCourses) => courses.selectedCourseStep, getAllCourses],
  (step, courses): CourseStep | undefined => (isStep(step) ? upToDate(step, courses) : undefined),
)

export const getRecommendedCoursesPreviews = createSelector(
  [({ courses }: WithCourses) => courses.recommendedCoursesPreviews, getAllCourses],
  (previews, courses) => previews.map((preview) => upToDate(preview, courses)),
)

export const getAllCoursesPreviews = createSelector(
  [({ courses }: WithCourses) => courses.coursesPreviews, getAllCourses],
  (previews, courses) => previews.map((preview) => upToDate(preview, courses)).sort(sortCourses),
)

export const getAllCourseSteps = createSelector(
  [({ courses }: WithCourses) => courses.allCourseSteps],
  (pages) => [...pages].sort(sortPages),
)

export const getCourseToDismiss = ({ courses }: WithCourses) => courses.courseToDismiss
