import { isMedicationItem } from './kinds'
import type { MedicationItem, ScheduleEvent } from './types'

function isAlike(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true
  if (!one || !other || typeof one !== 'object' || typeof other !== 'object') return false
  const names = Object.keys(one)
  return (
    names.length === Object.keys(other).length &&
    names.every(
      (name) => name in other && isAlike(Reflect.get(one, name), Reflect.get(other, name)),
    )
  )
}

/**
 * The days are fetched again at each turn. A dose that comes back as it was stays the same object,
 * so that its card is not drawn again.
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
