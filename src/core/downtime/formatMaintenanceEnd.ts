import { formatDay, formatDayOfWeek, formatMonth, formatTime } from '../time/dates'
import type { Instant } from '../time/instants'

/** "Tue 5 Mar, 14:30"; false when the text is no date. */
export function formatMaintenanceEnd(end: Instant) {
  const time = formatTime(end)
  return time !== '' && `${formatDay(end)} ${formatDayOfWeek(end)} ${formatMonth(end)}, ${time}`
}
