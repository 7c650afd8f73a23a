import type { ContentPage } from '../pages/types'
import { NOT_STARTED } from './flags'
import { isEnrolled, isFinished } from './progress'
import type { CourseWithProgress } from './types'

const RECOMMENDED_COURSES = 3

const lastTouched = ({ date }: CourseWithProgress) => (date ? Date.parse(date) : 0)

/** The course touched last comes first, then those that were never started, then the finished. */
export function sortCourses(one: CourseWithProgress, other: CourseWithProgress) {
  if (isFinished(one) || isFinished(other)) {
    return Number(isFinished(one)) - Number(isFinished(other))
  }
  return lastTouched(other) - lastTouched(one)
}

/** The first three courses; each further one displaces the first that was touched longer ago. */
export function recommend(courses: CourseWithProgress[]) {
  const chosen = courses.slice(0, RECOMMENDED_COURSES)
  for (const course of courses.slice(RECOMMENDED_COURSES)) {
    const place = chosen.findIndex((one) => lastTouched(one) < lastTouched(course))
    if (place >= 0) chosen[place] = course
  }
  return chosen
    .sort(sortCourses)
    .map((course) => (isEnrolled(course) ? course : { ...course, ...NOT_STARTED }))
}

const stepOf = (slug: string) => Number(/-(\d+)$/.exec(slug)?.[1])

/** By the numbers of their steps: as texts, the tenth would come before the second. */
export function sortPages(one: ContentPage, other: ContentPage) {
  const [first, second] = [one.slug ?? '', other.slug ?? '']
  return stepOf(first) - stepOf(second) || first.localeCompare(second)
}
