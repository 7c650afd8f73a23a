import { isOvertaken } from '@/core/requests/runs'
import type { AccountNews } from './types'

type Answer = { type: string; payload?: unknown }

/**
 * Whether an answer tells something newer than what the app knows of the subject.
 * One that was asked for before the end of a change may tell of the time before it.
 */
export function isNewsOf(
  subject: keyof AccountNews['changedAt'],
  answer: Answer,
  { askedAt, count, readAt, changedAt }: AccountNews,
) {
  const asked = askedAt[answer.type] ?? count
  return !isOvertaken(answer) && asked >= readAt && asked >= changedAt[subject]
}
