import { readDate } from '@/core/time/dates'

/** A day counts from its first instant; what has no date never lies behind. */
export const isBefore = (date: string | null | undefined, now: number) =>
  (readDate(date)?.getTime() ?? Infinity) < now
