import type { TemperatureUnitId } from '@/accounts/user/units'
import type { LogEntry } from '@/tracking/log/types'
import { convertTemperature } from '@/tracking/vitalSigns/temperature/conversion'
import { temperatureDataMap } from '@/tracking/vitalSigns/temperature/temperatureData'
import { groupByDay, rangeOf, readFigure } from '../figures'
import type { LogsByDay } from '../figures'

type DangerLines = { topDangerousLine: number; bottomDangerousLine: number }

const temperatureCriticalRangeScheme = {
  above: (value: number, lines: DangerLines) => value >= lines.topDangerousLine,
  below: (value: number, lines: DangerLines) => value <= lines.bottomDangerousLine,
}

/** On how many days a reading reached each line; a day can count for both. */
function getTemperatureCriticalRange(days: LogsByDay, lines: DangerLines) {
  const countDays = (side: 'above' | 'below') =>
    Object.values(days).filter((logs) =>
      logs.some(({ data }) => temperatureCriticalRangeScheme[side](readFigure(data.value), lines)),
    ).length
  return { above: countDays('above'), below: countDays('below') }
}

export function temperatureFigures(logs: LogEntry[]) {
  const { lowest, highest } = rangeOf(logs.map(({ data }) => data.value))
  return {
    groupedTemperatureList: groupByDay(logs),
    minimumTemperature: lowest,
    maximumTemperature: highest,
  }
}

const inUnit = (log: LogEntry, unit: TemperatureUnitId): LogEntry => ({
  ...log,
  data: {
    ...log.data,
    unit,
    value: convertTemperature(readFigure(log.data.value), log.data.unit, unit),
  },
})

/**
 * The average names no unit, and a report that was kept may be older than a change of the user's.
 * Of its two readings, the true one is that which lies by the temperatures.
 */
function averageIn(unit: TemperatureUnitId, average: number | null, temperature: number | null) {
  if (average === null || temperature === null) return average
  const otherUnit = unit === 'celsius' ? 'fahrenheit' : 'celsius'
  const converted = Number(convertTemperature(average, otherUnit, unit))
  return Math.abs(converted - temperature) < Math.abs(average - temperature) ? converted : average
}

/** The period's temperatures as one who measures in this unit reads them. */
export function temperaturesIn(unit: TemperatureUnitId, logs: LogEntry[], average: number | null) {
  const convertedTemperatureLogs = logs.map((log) => inUnit(log, unit))
  const figures = temperatureFigures(convertedTemperatureLogs)
  return {
    convertedTemperatureLogs,
    average: averageIn(unit, average, figures.minimumTemperature),
    ...figures,
    ...getTemperatureCriticalRange(figures.groupedTemperatureList, temperatureDataMap[unit]),
  }
}
