import dayjs from 'dayjs'

import { formatCalendarDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import { dayOfCycle } from './cycles'
import type { Medication } from './types'

/** Counted from the start each time, so that a short month does not pull the later ones forward. */
function isMonthlyDay(startDate: CalendarDate, months: number, day: CalendarDate) {
  const [start, date] = [dayjs(startDate), dayjs(day)]
  const passed = (date.year() - start.year()) * 12 + date.month() - start.month()
  return passed % months === 0 && formatCalendarDate(start.add(passed, 'month')) === day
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
      return schedule.days.includes((dayjs(day).day() + 6) % 7)
    case 'CYCLIC':
      return schedule.days.includes(dayOfCycle(treatment!, daysBetween(startDate, day)))
    default:
      return true
  }
}
