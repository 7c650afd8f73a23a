import type { TemperatureUnitId, WeightUnitId } from '@/accounts/user/units'
import { mean, readFigure } from '@/reports/figures'
import { filterLogByClass } from '@/tracking/log/lists'
import type { Figure, LogClass, LogData, LogEntry } from '@/tracking/log/types'
import { calculateDuration } from '@/tracking/vitalSigns/sleep/night'

export type Units = { temperatureUnit: TemperatureUnitId; weightUnit: WeightUnitId }

// The app's conversions round for the screen; an average is rounded only once, at its end.

function degreesIn(wanted: TemperatureUnitId, { value, unit = wanted }: LogData) {
  if (unit === wanted) return value
  return wanted === 'celsius' ? (Number(value) - 32) / 1.8 : Number(value) * 1.8 + 32
}

// Weights in stones are stored in pounds.
const perKilogram = (unit: string) => (unit === 'kilograms' ? 1 : 2.2046)

const weightIn = (wanted: WeightUnitId, { value, unit = wanted }: LogData) =>
  (Number(value) / perKilogram(unit)) * perKilogram(wanted)

/** Null where no log has the figure. */
function averageOf(logs: LogEntry[], figureOf: (data: LogData) => Figure | null | undefined) {
  const figures = logs.map(({ data }) => readFigure(figureOf(data))).filter(Number.isFinite)
  return figures.length ? Number(mean(figures).toFixed(6)) : null
}

/** Each sign's logs as they were logged, with their averages in the user's present units. */
export function vitalSigns(logs: LogEntry[], { temperatureUnit, weightUnit }: Units) {
  function section<Averages>(logClass: LogClass, averages: (items: LogEntry[]) => Averages) {
    const items = filterLogByClass(logs, logClass)
    return items.length ? [{ items, ...averages(items) }] : []
  }

  return {
    temperatures: section('TEMPERATURE', (items) => ({
      avg: averageOf(items, (data) => degreesIn(temperatureUnit, data)) ?? 0,
    })),
    weights: section('WEIGHT', (items) => ({
      avg: averageOf(items, (data) => weightIn(weightUnit, data)) ?? 0,
      unit: weightUnit,
    })),
    sleep: section('SLEEP', (items) => ({
      avgScore: averageOf(items, ({ wakeupFeeling }) => wakeupFeeling),
      avgSleepDuration:
        averageOf(items, ({ bedTime, wakeupTime }) => calculateDuration(bedTime, wakeupTime)) ?? 0,
    })),
    bloodPressures: section('BLOOD_PRESSURE', (items) => ({
      avg: {
        systolic: Math.round(averageOf(items, ({ systolic }) => systolic) ?? 0),
        diastolic: Math.round(averageOf(items, ({ diastolic }) => diastolic) ?? 0),
      },
    })),
  }
}
