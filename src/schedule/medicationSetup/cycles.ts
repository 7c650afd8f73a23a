import { DEFAULT_CYCLIC_SUB_TYPES } from '../carePlan/cycleKinds'
import { asTyped } from './typedNumbers'

/** The days on and off that come with a kind of cycle; a custom one leaves them to the user. */
export function daysOnAndOff(subtype: unknown) {
  const fixed = DEFAULT_CYCLIC_SUB_TYPES.find(({ cyclicSubtype }) => cyclicSubtype === subtype)
  return { daysOn: asTyped(fixed?.daysOn), daysOff: asTyped(fixed?.daysOff) }
}
