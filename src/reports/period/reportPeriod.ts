import { addDays } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'
import { daysBetween, endOfDay, startOfDay } from '@/core/time/days'
import { toInstant } from '@/core/time/instants'
import type { ReportPeriod } from '../types'

export const USUAL_PERIOD_DAYS = 14
export const WEEKLY_PERIOD_DAYS = 7

export const periodStartOn = (day: DateLike) => toInstant(startOfDay(day))

/** A day, and so many days before it. */
export const reportPeriod = (lastDay: DateLike, daysBefore: number): ReportPeriod => ({
  startDate: periodStartOn(addDays(lastDay, -daysBefore)),
  endDate: toInstant(endOfDay(lastDay)),
})

/** A period of the same length that ends on another day. */
export const movedToEndOn = ({ startDate, endDate }: ReportPeriod, lastDay: DateLike) =>
  reportPeriod(lastDay, daysBetween(startDate, endDate))

export const hasSameDays = (one: ReportPeriod, other: ReportPeriod) =>
  daysBetween(one.startDate, other.startDate) === 0 && daysBetween(one.endDate, other.endDate) === 0
