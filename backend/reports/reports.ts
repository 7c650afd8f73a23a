import { dayOfLog } from '@/core/time/logTime'
import type { DailyAnswer, PeriodAnswer } from '@/reports/answers'
import { groupBy, groupByDay } from '@/reports/figures'
import { earliestFirst, filterLogByClass } from '@/tracking/log/lists'
import type { LogClass, LogEntry } from '@/tracking/log/types'
import { logTypeOf } from '@backend/tracking/logTypes'
import { activityTotals, stepsTotal } from './activities'
import { adherenceOf, dosesThatCount } from './adherence'
import type { Records } from './records'
import { vitalSigns } from './vitalSigns'
import type { Units } from './vitalSigns'

const byType = (logs: LogEntry[], logClass: LogClass) =>
  Object.values(groupBy(filterLogByClass(logs, logClass), ({ logType }) => logType))

const worstSymptoms = (logs: LogEntry[]) =>
  byType(logs, 'SYMPTOMS')
    .map((items) => ({
      log: logTypeOf(items[0].logType),
      items,
      grade: Math.max(...items.map(({ data }) => data.grade ?? 0)),
      count: items.length,
    }))
    .sort((one, other) => other.grade - one.grade || other.count - one.count)

const daysOf = (logs: LogEntry[]) =>
  Object.values(groupByDay(earliestFirst(logs))).map((items) => ({
    date: dayOfLog(items[0].date),
    count: items.length,
    items,
  }))

export const periodReport = ({ logs, doses }: Records, units: Units, now: Date): PeriodAnswer => ({
  symptoms: worstSymptoms(logs),
  ...activityTotals(logs),
  stepsTotal: stepsTotal(logs),
  days: daysOf(logs),
  ...vitalSigns(logs, units),
  medicationAdherence: adherenceOf(doses, now),
})

export function dailyReport({ logs, doses, appointments }: Records, now: Date): DailyAnswer {
  const groups = (logClass: LogClass) =>
    byType(earliestFirst(logs), logClass).map((items) => ({ items }))
  return {
    feelings: groups('FEELING'),
    symptoms: groups('SYMPTOMS'),
    temperatures: groups('TEMPERATURE'),
    weights: groups('WEIGHT'),
    sleep: groups('SLEEP'),
    bloodPressures: groups('BLOOD_PRESSURE'),
    medicationEvents: dosesThatCount(doses, now),
    appointments,
    ...activityTotals(logs),
  }
}
