import { defaultCompare, selectionSort } from '@/core/sorting/sorts'
import { minuteOf } from '@/core/time/instants'
import type { ScheduleEvent } from './types'

const byStateAndTitle = (a: ScheduleEvent, b: ScheduleEvent) =>
  Number(!!a.isLogged) - Number(!!b.isLogged) || defaultCompare(a.title ?? '', b.title ?? '')

/** The order on screen: by time, and within one time what is still to do first, each by title. */
export const sortScheduleEventsByTimestamp = <Item extends ScheduleEvent>(items: readonly Item[]) =>
  selectionSort([...items], (a, b) => defaultCompare(a.timestamp, b.timestamp)).sort(
    (a, b) => a.timestamp - b.timestamp || byStateAndTitle(a, b),
  )

/** Where "now" stands among items in their order on screen; the current minute counts as past. */
export const defineCurrentTimeBlockPosition = (
  items: readonly { timestamp: number }[],
  now: number,
) => items.filter(({ timestamp }) => minuteOf(timestamp) <= minuteOf(now)).length
