import { addDays, formatCalendarDate, formatTime } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import type { WallTime } from '@/core/time/wallTime'
import { isKnownZone, momentIn } from '@/core/time/zones'
import type { MedicationFormValues } from '../../carePlan/types'
import type { EditedValues, Timetable } from '../types'

/** When a medication ends that is being stopped. */
export type LastDay = {
  /** In its own zone. */
  stored: CalendarDate
  /** As the phone shows it. */
  shown: CalendarDate
  /** Of the last dose, if others of that day are left out. */
  time?: string
}

// No two zones are further apart.
const DAYS_AROUND = [2, 1, 0, -1, -2]

/** When the phone shows a dose of one of the medication's own days. */
function doseOn(day: CalendarDate, time: WallTime | undefined, { timezone }: Timetable) {
  if (!time) return day
  const clock = `${day}T${formatTime(time)}`
  return isKnownZone(timezone) ? momentIn(timezone, clock) : clock
}

/**
 * No dose is due after the day that is shown: those of that evening go too if they belong to the next
 * day of the medication's own zone. Stopping neither prolongs a medication, beyond today least of all,
 * nor ends it before it began.
 */
export function lastDayOf(
  { endDate }: MedicationFormValues,
  { timetable: { stored } }: EditedValues,
  [selectedDay, today]: [CalendarDate, CalendarDate],
): LastDay {
  const [first, last] = [stored.times[0], stored.times.at(-1)]
  const dayOf = (dose: WallTime | undefined, day: CalendarDate) =>
    formatCalendarDate(doseOn(day, dose, stored))

  const wanted = selectedDay < today ? selectedDay : today
  const stopped = DAYS_AROUND.map((shift) => addDays(wanted, shift)).find(
    (day) => dayOf(last, day) <= wanted,
  )
  const ends = [stopped ?? wanted, ...(endDate ? [formatCalendarDate(endDate)] : [])]
  const [earliest] = ends.sort()
  const start = formatCalendarDate(stored.startDate)
  const end = earliest < start ? start : earliest

  const shown = dayOf(last, end)
  const isCutShort = dayOf(first, addDays(end, 1)) === shown
  return { stored: end, shown, ...(isCutShort && { time: formatTime(doseOn(end, last, stored)) }) }
}
