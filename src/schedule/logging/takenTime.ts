import { formatCalendarDate } from '@/core/time/dates'
import type { CalendarDate, DateLike } from '@/core/time/dates'
import { MINUTE, SECOND } from '@/core/time/durations'
import { minuteOf, setTimeToDate } from '@/core/time/instants'
import { clampAsRequiredMedicationDate, defaultTakeTime } from '../events/takeTimes'
import type { LogMedicationGroupRecord, LogMedicationRecord } from '../events/types'

// A time that is on its day already stays as it is: when clocks go back, a clock time names two.
const onDay = (day: DateLike, time: DateLike) =>
  formatCalendarDate(day) === formatCalendarDate(time) ? time : setTimeToDate(day, time, 'second')

/**
 * The time that a dose is shown and logged with. A dose with an event has a day of its own,
 * whichever day the strip shows; only one without takes the selected day.
 */
export function takenTimeOfDose(
  { medicationEventId, takeTime }: Pick<LogMedicationRecord, 'medicationEventId' | 'takeTime'>,
  selectedDay: CalendarDate,
  now: Date,
) {
  const time = medicationEventId
    ? takeTime
    : clampAsRequiredMedicationDate(onDay(selectedDay, takeTime), now)
  return defaultTakeTime(time, now)
}

type GroupTimes = Pick<LogMedicationGroupRecord, 'isMedicationGroupLogged' | 'takeTime' | 'date'>

export function takenTimeOfGroup(group: GroupTimes, now: Date) {
  const { isMedicationGroupLogged, takeTime, date = takeTime } = group
  return defaultTakeTime(isMedicationGroupLogged ? takeTime : onDay(date, takeTime), now)
}

/** Logs of one minute keep the order in which they were made. */
export const withSecondsOf = (now: Date, time: Date) =>
  new Date(minuteOf(time.getTime()) * MINUTE + now.getSeconds() * SECOND)
