import isAlike from 'fast-deep-equal'

import { isMedicationItem } from './kinds'
import type { MedicationItem, ScheduleEvent } from './types'

/**
 * The same days are fetched again and again. A dose that comes back as it was stays the same
 * object, so that its card is not drawn again.
 */
export function keepingUnchanged(before: ScheduleEvent[], fetched: ScheduleEvent[]) {
  const known = new Map(
    before.filter(isMedicationItem).map((dose) => [dose.medicationEventId, dose]),
  )
  const kept = (dose: MedicationItem) => {
    const earlier = known.get(dose.medicationEventId)
    return earlier && isAlike(earlier, dose) ? earlier : dose
  }
  return fetched.map((item) => (isMedicationItem(item) ? kept(item) : item))
}
