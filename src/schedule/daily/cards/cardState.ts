import { formatTime } from '@/core/time/dates'
import { formatTimeWithTimezone } from '@/core/time/zones'
import { isMissed } from '../../events/missed'
import type { AppointmentItem, MedicationItem } from '../../events/types'
import type { DayKind } from '../dayKind'

export type LoggableItem = MedicationItem | AppointmentItem

/** All that a card needs of the clock, so that it is drawn again only when this changes. */
export type Timing = 'ahead' | 'overdue' | 'missed'

export function timingOf(dueTime: number, dayKind: DayKind, now: number): Timing {
  if (dayKind === 'past' || isMissed(dueTime, now)) return 'missed'
  return now > dueTime ? 'overdue' : 'ahead'
}

/** As the test ids name them: "logged" is a card that is still open. */
export type CardState = 'logging' | 'taken' | 'skipped' | 'missed' | 'logged'

export function cardStateOf(item: LoggableItem, timing: Timing, isBeingLogged: boolean): CardState {
  if (isBeingLogged) return 'logging'
  if (item.isLogged) return 'taken'
  if (item.status === 'SKIPPED') return 'skipped'
  return timing === 'missed' ? 'missed' : 'logged'
}

/** The due time and the time of the log, on the phone's clock. */
export const timesOnPhone = ({ time, log }: LoggableItem) => ({
  due: formatTime(time),
  logged: log ? formatTime(log.date) : '',
})

/** The same on the clock of the place at which the log was made. */
export function timesWhereLogged(item: LoggableItem, phoneZone: string) {
  const { time, log, status } = item
  if (!log) return timesOnPhone(item)
  const zone = log.timezone || phoneZone
  return {
    due: status === 'SCHEDULED' ? formatTime(time) : formatTimeWithTimezone(time, zone, true),
    logged: formatTimeWithTimezone(log.date, zone),
  }
}
