import type { ReportActivity } from '@/reports/answers'
import { groupBy, groupByDay, mean, sum } from '@/reports/figures'
import {
  activitiesOf,
  addSteps,
  getIsStepsItem,
  getStepsValues,
  largerSteps,
} from '@/tracking/log/steps'
import type { LogEntry } from '@/tracking/log/types'

const totalsOf = (logs: LogEntry[], field: 'durationMins' | 'value'): ReportActivity[] =>
  Object.values(groupBy(logs, ({ logType }) => logType))
    .map((items) => ({
      log: { identifier: items[0].logType, name: items[0].logTypeName },
      total: sum(items.map(({ data }) => Number(data[field]) || 0)),
      count: items.length,
    }))
    .sort((one, other) => other.total - one.total)

/** The minutes of each activity and the steps of each source, the most first. */
export function activityTotals(logs: LogEntry[]) {
  const steps = logs.filter(({ logType }) => getIsStepsItem(logType))
  return {
    activities: totalsOf(activitiesOf(logs), 'durationMins'),
    steps: totalsOf(steps, 'value'),
  }
}

function stepsOfDay(logs: LogEntry[]) {
  const { manualSteps, platformSteps, fitbitSteps } = getStepsValues(logs)
  return addSteps(manualSteps, largerSteps(platformSteps, fitbitSteps)) ?? 0
}

export function stepsTotal(logs: LogEntry[]) {
  const days = Object.values(groupByDay(logs))
    .map(stepsOfDay)
    .filter((steps) => steps > 0)
  return { total: sum(days), dailyAvg: mean(days) }
}
