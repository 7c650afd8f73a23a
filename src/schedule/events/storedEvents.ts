import { addDays } from '@/core/time/dates'
import type { MyCareState } from '../types'
import { isOnAnyOf } from './answers'
import { daysFrom } from './windows'

const MOST_EVENTS_STORED = 1000

/**
 * The days of a very full plan are megabytes, which each change of the slice would write and each
 * start read. Then only what the next start shows is stored, which may be tomorrow's.
 */
export function withoutFarEvents(state: MyCareState): MyCareState {
  const { events } = state.schedule
  if (events.length <= MOST_EVENTS_STORED) return state
  const days = [daysFrom(Date.now(), addDays(Date.now(), 1))]
  return {
    ...state,
    schedule: { ...state.schedule, events: events.filter((item) => isOnAnyOf(days, item)) },
  }
}
