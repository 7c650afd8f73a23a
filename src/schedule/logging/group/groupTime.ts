import { toDate } from '@/core/time/dates'
import { isSameMinute } from '@/core/time/instants'
import { defaultTakeTime } from '../../events/takeTimes'
import type { DoseGroupInModal, MedicationItem } from '../../events/types'

/** The time of their logs, if it is the same for all. */
function commonTime(doses: MedicationItem[]) {
  const times = doses.map(({ date, log }) => toDate(log?.date ?? date))
  return times.every((time) => isSameMinute(time, times[0])) ? times[0] : null
}

/** When the doses of a group were taken. Nothing while that is several times, and none was picked. */
export function groupTime({ medications, takeTime }: DoseGroupInModal, now: number) {
  const time = takeTime ?? commonTime(medications)
  return time && defaultTakeTime(time, now)
}
