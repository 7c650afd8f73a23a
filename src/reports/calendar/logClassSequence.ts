import { daysBetween } from '@/core/time/days'
import type { LogEntry } from '@/tracking/log/types'
import type { ReportDay } from '../answers'

/** How many more days of logging would make a run of `target` days; the days are in rising order. */
export function getLogClassSequence(
  days: readonly ReportDay[] = [],
  target = 5,
  isOfClass: (log: LogEntry) => boolean,
) {
  const hasClass = days.map(({ items }) => items.some(isOfClass))
  let run = 0
  for (const [index, { date }] of days.entries()) {
    const followsOn = index > 0 && daysBetween(days[index - 1].date, date) === 1
    if (!followsOn) run = hasClass[index] && index === days.length - 1 ? 1 : 0
    else if (hasClass[index]) run = hasClass[index - 1] ? Math.max(run, 1) + 1 : 1
    if (run === target) break
  }
  return target - run
}
