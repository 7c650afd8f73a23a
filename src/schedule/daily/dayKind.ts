import { isDateAfter, isPrevDate } from '@/core/time/dates'
import type { CalendarDate, DateLike } from '@/core/time/dates'

export type DayKind = 'past' | 'today' | 'future'

export function dayKindOf(day: CalendarDate, now: DateLike): DayKind {
  if (isPrevDate(day, now)) return 'past'
  return isDateAfter(day, now) ? 'future' : 'today'
}
