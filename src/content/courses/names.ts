import type { Course } from './types'

export const SLEEP_COURSE = 'SLEEP-COURSE'

const coursesNames: Partial<Record<string, string>> = {
  [SLEEP_COURSE]: 'Sleep better with Dorrowbank',
}

export const nameOf = (course?: Course) =>
  (course && (course.name || coursesNames[course.id])) || 'Support course'
