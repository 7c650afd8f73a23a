import { weightUnitsMap } from '@/accounts/user/units'
import type { WeightUnitId } from '@/accounts/user/units'
import { startOfDay } from '@/core/time/days'
import { dayOfLog } from '@/core/time/logTime'
import type { LogEntry } from '@/tracking/log/types'
import { convertWeight } from '@/tracking/vitalSigns/weight/conversion'
import type { LogGroup, PeriodAnswer } from '../answers'
import { groupByDay, knownFigure, mean, rangeOf } from '../figures'
import type { LogsByDay } from '../figures'
import { temperatureFigures } from './temperatures'

const WEIGHT_MARGIN_KG = 2

/** A group without logs is no group: its averages mean nothing. */
function firstOf<Group extends LogGroup>([first]: Group[]) {
  const logs = first?.items ?? []
  return { logs, isEmpty: logs.length === 0, group: logs.length ? first : undefined }
}

export function temperatureSection({ temperatures }: PeriodAnswer) {
  const { logs, isEmpty, group } = firstOf(temperatures)
  return {
    isEmpty,
    allTemperatureLogs: logs,
    average: knownFigure(group?.avg),
    ...temperatureFigures(logs),
  }
}

const kilogramsOf = ({ data }: LogEntry) =>
  Number(convertWeight(data.value ?? 0, data.unit).kilograms.value)

/** Each day's mean weight. */
const getWeightChartData = (days: LogsByDay) =>
  Object.entries(days)
    .reverse()
    .map(([day, logs]) => ({
      date: startOfDay(day).getTime(),
      value: mean(logs.map(kilogramsOf)),
      unit: 'kilograms' as const,
    }))

/** Of an average in a unit that the app does not know, nobody can tell what it weighs. */
function averageWeight(group?: PeriodAnswer['weights'][number]) {
  const averageUnit: WeightUnitId | '' = group?.unit ?? ''
  const isUnitKnown = !averageUnit || averageUnit in weightUnitsMap
  return isUnitKnown
    ? { average: knownFigure(group?.avg), averageUnit }
    : { average: null, averageUnit: '' as const }
}

export function weightSection({ weights }: PeriodAnswer) {
  const { logs, isEmpty, group } = firstOf(weights)
  const weightList = groupByDay(logs)
  const chartData = getWeightChartData(weightList)
  const { lowest, highest } = rangeOf(chartData.map(({ value }) => value))
  return {
    isEmpty,
    allWeightLogs: logs,
    weightList,
    chartData,
    minimumWeight: (lowest ?? 0) - WEIGHT_MARGIN_KG,
    maximumWeight: (highest ?? 0) + WEIGHT_MARGIN_KG,
    ...averageWeight(group),
  }
}

export function sleepSection({ sleep }: PeriodAnswer) {
  const { logs, isEmpty, group } = firstOf(sleep)
  return {
    isEmpty,
    allSleepLogs: logs,
    groupedSleepList: Object.values(groupByDay(logs)).map((data) => ({
      date: dayOfLog(data[0].date),
      data,
    })),
    /** Null when no night was rated: 0 is the worst score. */
    averageScore: group?.avgScore ?? null,
    averageDuration: knownFigure(group?.avgSleepDuration),
  }
}

export function bloodPressureSection({ bloodPressures }: PeriodAnswer) {
  const { logs, isEmpty, group } = firstOf(bloodPressures)
  const diastolic = rangeOf(logs.map(({ data }) => data.diastolic))
  const systolic = rangeOf(logs.map(({ data }) => data.systolic))
  return {
    isEmpty,
    allBloodPressureLogs: logs,
    groupedBloodPressureList: groupByDay(logs),
    minimumBloodPressure: { diastolic: diastolic.lowest, systolic: systolic.lowest },
    maximumBloodPressure: { diastolic: diastolic.highest, systolic: systolic.highest },
    average: group?.avg ?? null,
  }
}
