import { createReducer } from '@reduxjs/toolkit'

import { bringsAccount } from '@/accounts/user/requests'
import { logUserOut } from '@/core/signIn/actions'
import {
  clearCourseToDismiss,
  clearSelectedCourseStep,
  setAllCoursesPreviews,
  setAvailableCourses,
  setCourseStep,
  setCourseToDismiss,
  setRecommendedCoursesPreviews,
} from './actions'
import { getCourseStepsRequest } from './requests'
import type { AvailableCourses, CoursePreview, CoursesState } from './types'

const initialState: CoursesState = {
  availableCourses: {},
  selectedCourseStep: {},
  coursesPreviews: [],
  recommendedCoursesPreviews: [],
  allCourseSteps: [],
  courseToDismiss: null,
}

/** The card of a course that was withdrawn would lead nowhere. */
function offer(state: CoursesState, available: AvailableCourses = {}) {
  const isAvailable = ({ id }: CoursePreview) => id in available
  state.availableCourses = available
  state.coursesPreviews = state.coursesPreviews.filter(isAvailable)
  state.recommendedCoursesPreviews = state.recommendedCoursesPreviews.filter(isAvailable)
}

export const coursesReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setAvailableCourses, (state, { payload }) => offer(state, payload))
    .addCase(setCourseStep, (state, { payload }) => {
      state.selectedCourseStep = payload
    })
    .addCase(clearSelectedCourseStep, (state) => {
      state.selectedCourseStep = {}
    })
    .addCase(getCourseStepsRequest, (state) => {
      state.allCourseSteps = []
    })
    .addCase(getCourseStepsRequest.succeeded, (state, { payload, response }) => {
      const isOfOpenCourse = payload.contentLink === state.selectedCourseStep.content
      if (isOfOpenCourse) state.allCourseSteps = response.data
    })
    .addCase(setAllCoursesPreviews, (state, { payload }) => {
      state.coursesPreviews = payload
    })
    .addCase(setRecommendedCoursesPreviews, (state, { payload }) => {
      state.recommendedCoursesPreviews = payload
    })
    .addCase(setCourseToDismiss, (state, { payload }) => {
      state.courseToDismiss = payload
    })
    .addCase(clearCourseToDismiss, (state) => {
      state.courseToDismiss = null
    })
    .addCase(logUserOut, () => initialState)
    .addMatcher(bringsAccount, (state, { response }) =>
      offer(state, response.data.availableCourses),
    ),
)
