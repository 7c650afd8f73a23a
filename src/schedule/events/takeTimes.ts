import dayjs from 'dayjs'

import { isDateAfter } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'

/** The date with the hour, minute and second of another. */
export function setTimeToDate(date: DateLike, time: DateLike) {
  const clock = dayjs(time)
  return dayjs(date).hour(clock.hour()).minute(clock.minute()).second(clock.second()).toDate()
}

/** An as-needed dose cannot be taken on a day to come: it is taken today at that time. */
export function clampAsRequiredMedicationDate(date: DateLike | null | undefined, now: DateLike) {
  const given = dayjs(date ?? now)
  return (
    isDateAfter(given, now) ? dayjs(now).hour(given.hour()).minute(given.minute()) : given
  ).toDate()
}

/** The time of taking that is proposed for a dose: never one that is still ahead. */
export const defaultTakeTime = (date: DateLike, now: DateLike) =>
  dayjs(dayjs(date).isAfter(now, 'minute') ? now : date).toDate()
