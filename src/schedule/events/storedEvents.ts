import { addDays } from '@/core/time/dates'
import type { MyCareState } from '../types'
import { isOnAnyOf } from './answers'
import { daysFrom } from './windows'

const MOST_EVENTS_STORED = 1000

/**
 * The events of a very full plan are megabytes, which would be written at each change and read at
 * each start. Of such a plan only today and tomorrow are stored: the next start shows one of them.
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
