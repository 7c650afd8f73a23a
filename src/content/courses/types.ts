import type { Instant } from '@/core/time/instants'
import type { ContentPage } from '../pages/types'

/** The courses that a user may take, by their ids, as the backend sends them. */
export type AvailableCourses = Record<
  string,
  { content: string; number_of_steps: number; name?: string }
>

export type Course = {
  id: string
  /** The stem of the links of its pages. */
  content: string
  /** Without the introduction. */
  amountOfSteps: number
  name?: string
}

/** How far a user has got in a course. */
export type CourseProgressFlag = {
  /** The last step that was completed. */
  progress: number
  /** When it was. */
  date: Instant | null
}

export type CourseWithProgress = Course & CourseProgressFlag

/** A course with its introduction. */
export type CoursePreview = CourseWithProgress & ContentPage

/** A course at one of its steps, 0 being the introduction; with that page once it has arrived. */
export type CourseStep = CourseWithProgress & Partial<ContentPage> & { currentStep: number }

/** The step screen hears when what it asked for is over, however it ended. */
export type StepAction = { onEnd?: () => void }

export type CoursesState = {
  availableCourses: AvailableCourses
  selectedCourseStep: CourseStep | Record<string, never>
  coursesPreviews: CoursePreview[]
  recommendedCoursesPreviews: CoursePreview[]
  /** The pages of the finished course that is open. */
  allCourseSteps: ContentPage[]
  /** The course that stops once the user confirms it. */
  courseToDismiss: string | null
}

export type WithCourses = { courses: CoursesState }
