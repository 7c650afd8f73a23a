import { formatCalendarDate, shifted } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { daysBetween, startOf, weekdayOf } from '@/core/time/days'
import { elapsed } from '@/core/time/elapsed'
import { dayOfCycle } from './cycles'
import type { Medication } from './types'

/** Counted from the start each time, so that a short month does not pull the later ones forward. */
function isMonthlyDay(startDate: CalendarDate, months: number, day: CalendarDate) {
  const passed = elapsed('month', startOf('month', startDate), startOf('month', day))
  return passed % months === 0 && formatCalendarDate(shifted(startDate, passed, 'month')) === day
}

export function isTakenOn(
  day: CalendarDate,
  { frequency, schedule, treatment, startDate, endDate }: Medication,
) {
  if (!schedule || day < startDate || (endDate && day > endDate)) return false
  switch (frequency) {
    case 'INTERVAL_DAYS':
      return daysBetween(startDate, day) % schedule.days[0] === 0
    case 'INTERVAL_MONTHS':
      return isMonthlyDay(startDate, schedule.months!, day)
    case 'SPECIFIC_DAYS':
      return schedule.days.includes(weekdayOf(day))
    case 'CYCLIC':
      return schedule.days.includes(dayOfCycle(treatment!, daysBetween(startDate, day)))
    default:
      return true
  }
}
