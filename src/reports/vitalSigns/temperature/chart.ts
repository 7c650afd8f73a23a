import { temperatureUnitsMap } from '@/accounts/user/units'
import type { TemperatureUnitId } from '@/accounts/user/units'
import { HOUR } from '@/core/time/durations'
import type { LogEntry } from '@/tracking/log/types'
import { convertTemperature } from '@/tracking/vitalSigns/temperature/conversion'
import { extentOf, stepsBelow } from '../../charts/ranges'
import { pointsOf } from '../../charts/readings'
import { timeAxisOf } from '../../charts/timeAxis'
import type { Chart } from '../../charts/types'
import { readFigure } from '../../figures'

// In Celsius. The band reaches a little higher than what the lists and day counts call normal.
const BAND = { lowest: 36, highest: 37.7 }
const ALWAYS_SHOWN = { lowest: 35, highest: 39 }
const TICK_STEP = 0.5

const HEIGHT_OF_A_TICK = 20

const convert = (value: number, from: TemperatureUnitId, to: TemperatureUnitId) =>
  Number(convertTemperature(value, from, to))

/** Every half degree Celsius, whatever the unit that they are written in. */
function ticksAround(values: number[], unit: TemperatureUnitId) {
  const [lowest, highest] = extentOf(values).map((value) => convert(value, unit, 'celsius'))
  const start = Math.min(lowest, ALWAYS_SHOWN.lowest)
  const end = Math.max(highest, ALWAYS_SHOWN.highest) + TICK_STEP
  return stepsBelow(start, end, TICK_STEP).map((celsius) => convert(celsius, 'celsius', unit))
}

/** Of logs that are all in this unit. Nothing where none can be drawn. */
export function temperatureChart(logs: LogEntry[], unit: TemperatureUnitId): Chart | undefined {
  const points = pointsOf(logs, ({ data }) => readFigure(data.value))
  if (points.length === 0) return undefined

  const values = points.map(({ value }) => value)
  const ticks = ticksAround(values, unit)
  const write = (value: number) => `${value}${temperatureUnitsMap[unit].name}`
  const lowest = convert(BAND.lowest, 'celsius', unit)
  const highest = convert(BAND.highest, 'celsius', unit)
  return {
    height: HEIGHT_OF_A_TICK * ticks.length,
    timeAxis: timeAxisOf(points, HOUR),
    valueAxis: {
      // A reading in Fahrenheit can lie a rounding beyond the tick that was made of it.
      range: extentOf([...ticks, ...values]),
      ticks: ticks.map((value) => ({ value, label: write(value) })),
      write,
      margin: 5,
      band: [lowest, highest],
    },
    line: points,
    dots: points.map((point) => ({
      ...point,
      color: point.value >= lowest && point.value <= highest ? 'primary_purple' : 'accent_redAlert',
    })),
  }
}
