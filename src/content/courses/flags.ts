import type { UserFlag } from '@/accounts/user/types'
import { isRecord } from '@/core/reading/readers'
import { readDate } from '@/core/time/dates'
import type { CourseProgressFlag } from './types'

export const NOT_STARTED: CourseProgressFlag = { progress: 0, date: null }

function parse(text: unknown): unknown {
  try {
    return JSON.parse(String(text))
  } catch {
    return undefined
  }
}

/** A course's progress among the user's flags. What does not read as one counts as none. */
export function findProgress(flags: UserFlag[], courseId: string): CourseProgressFlag | undefined {
  const stored = parse(flags.find((flag) => flag?.key === courseId)?.value)
  if (!isRecord(stored)) return undefined
  const { progress, date = null } = stored
  const isCount = typeof progress === 'number' && Number.isInteger(progress) && progress >= 0
  const isDate = date === null || (typeof date === 'string' && !!readDate(date))
  return isCount && isDate ? { progress, date } : undefined
}

/** The backend takes only the whole list, so every other flag goes back as it came. */
export function withProgress(
  flags: UserFlag[],
  courseId: string,
  { progress, date }: CourseProgressFlag,
): UserFlag[] {
  const written = { key: courseId, value: JSON.stringify({ progress, date }) }
  if (!flags.some((flag) => flag?.key === courseId)) return [...flags, written]
  return flags.map((flag) => (flag?.key === courseId ? written : flag))
}

/**
 * Another phone may be further on. A step that is completed once more keeps its first date, or the
 * next would never come due.
 */
export function withStepCompleted(flags: UserFlag[], courseId: string, step: CourseProgressFlag) {
  const known = findProgress(flags, courseId)
  return known && known.progress >= step.progress ? flags : withProgress(flags, courseId, step)
}
