import { isPrevDate, toDate } from '@/core/time/dates'
import { isSameMinute } from '@/core/time/instants'
import { defaultTakeTime } from '../../events/takeTimes'
import type { DoseGroupInModal, MedicationItem } from '../../events/types'

/** The time of their logs, if it is the same for all. */
function commonTime(doses: MedicationItem[]) {
  const times = doses.map(({ date, log }) => toDate(log?.date ?? date))
  return times.every((time) => isSameMinute(time, times[0])) ? times[0] : null
}

/**
 * When the doses of a group were taken, as far as the user has not said otherwise: today's are taken
 * now, those of a day gone by were taken when they were due.
 */
export function groupTime(group: DoseGroupInModal, now: number) {
  const { medications, isMedicationGroupLogged, date, takeTime } = group
  const proposed = toDate(isPrevDate(date, now) ? date : now)
  const time = takeTime ?? (isMedicationGroupLogged ? commonTime(medications) : proposed)
  return time && defaultTakeTime(time, now)
}
