import type { Appointment } from '../carePlan/types'
import { isMissed } from '../events/missed'

/** What became of an appointment; nothing while that is still open. */
export function attendanceOf({ status, startDate }: Appointment, now: number) {
  if (status === 'LOGGED') return 'attended'
  return status && isMissed(Date.parse(startDate), now) ? 'missed' : undefined
}
