import { DAYS_IN_A_WEEK } from '@/core/time/days'
import { daysBelow } from '../chosenDays'
import type { FrequencyValues } from '../types'

/**
 * The pickers of weekdays and of cycle days share one field, so each may find days in it for which
 * it has no circle. What the user cannot see was not chosen.
 */
export function shownDays(values: FrequencyValues) {
  const { isCyclic, frequency, cyclicSubtype, daysInACycle, chosenDays } = values
  if (isCyclic === 'Cyclic') {
    return cyclicSubtype === 'CUSTOM_CYCLE_DAYS'
      ? daysBelow(Number(daysInACycle), chosenDays)
      : chosenDays
  }
  return frequency === 'SPECIFIC_DAYS' ? daysBelow(DAYS_IN_A_WEEK, chosenDays) : chosenDays
}
