import { formatCalendarDate } from '@/core/time/dates'
import { isMedicationItem } from '../../events/kinds'
import type { ScheduleEvent } from '../../events/types'

/** The first day from today on on which the schedule, as far as it was fetched, has a dose. */
export function nextDoseDay(events: ScheduleEvent[], medicationId: string | null, now: Date) {
  const today = formatCalendarDate(now)
  const [next] = events
    .filter(isMedicationItem)
    .filter((dose) => dose.medicationId === medicationId)
    .map(({ date }) => formatCalendarDate(date))
    .filter((day) => day >= today)
    .sort()
  return next
}
