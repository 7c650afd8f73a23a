import { createAction } from '@reduxjs/toolkit'

import type { Steering } from '@/core/requests/types'
import type { ContentPage } from '../pages/types'
import type { AvailableCourses, CoursePreview, CourseStep, StepAction } from './types'

export const setAvailableCourses = createAction<AvailableCourses>('SET_AVAILABLE_COURSES')

export const openCourse = createAction<CoursePreview>('OPEN_COURSE')
export const openSleepCourse = createAction('OPEN_SLEEP_COURSE')
/** Opens a page of a finished course; its place in the list is the number of its step. */
export const openCourseStep = createAction<{ item: ContentPage; index: number }>('OPEN_COURSE_STEP')

export const proceedToNextCourseStep = createAction<StepAction>('PROCEED_TO_NEXT_COURSE_STEP')
/** Completes the step on show, and goes on to another of its course as far as the day allows. */
export const getCourseStep = createAction<StepAction & { newStep: number; content: string }>(
  'GET_COURSE_STEP',
)
/** Asks again for the page of the step on show, which did not come. */
export const reloadCourseStep = createAction<StepAction>('RELOAD_COURSE_STEP')
export const goCourseStepBack = createAction<StepAction>('GO_COURSE_STEP_BACK')
export const setCourseStep = createAction<CourseStep>('SET_COURSE_STEP')
export const clearSelectedCourseStep = createAction('CLEAR_SELECTED_COURSE_STEP')

export const updateCoursesPreviews = createAction('UPDATE_COURSES_PREVIEWS')
export const getAllCourses = createAction<Steering | undefined>('GET_ALL_COURSES')
export const getRecommendedCourses = createAction('GET_RECOMMENDED_COURSES')
export const setAllCoursesPreviews = createAction<CoursePreview[]>('SET_ALL_COURSES_PREVIEWS')
export const setRecommendedCoursesPreviews = createAction<CoursePreview[]>(
  'SET_RECOMMENDED_COURSES_PREVIEWS',
)

export const setCourseToDismiss = createAction<string>('SET_COURSE_TO_DISMISS')
export const clearCourseToDismiss = createAction('CLEAR_COURSE_TO_DISMISS')
export const removeCourse = createAction<string>('REMOVE_COURSE')
