import { formatDay, formatDayOfWeek, formatMonth, formatTime } from '../time/dates'

/** "Tue 5 Mar, 14:30"; false when the text is no date. */
export function formatMaintenanceEnd(end: string) {
  const time = formatTime(end)
  return time !== '' && `${formatDay(end)} ${formatDayOfWeek(end)} ${formatMonth(end)}, ${time}`
}
