import { addDays } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'
import { endOfDay, startOfDay } from '@/core/time/days'
import { toInstant } from '@/core/time/instants'
import { ADDITIONAL_DAYS_TO_FETCH_FROM_FUTURE } from '../limits'

/** From the first instant of one day to the last of another. */
export const windowOfDays = (first: DateLike, last: DateLike = first) => ({
  startDate: toInstant(startOfDay(first)),
  endDate: toInstant(endOfDay(last)),
})

export const weekAheadOf = (day: DateLike) =>
  windowOfDays(day, addDays(day, ADDITIONAL_DAYS_TO_FETCH_FROM_FUTURE))
