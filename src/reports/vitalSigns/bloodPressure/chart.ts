import { HOUR } from '@/core/time/durations'
import type { LogEntry } from '@/tracking/log/types'
import { getBloodPressureType } from '@/tracking/vitalSigns/bloodPressure/bloodPressureType'
import { extentOf, stepsBelow } from '../../charts/ranges'
import { isDrawable } from '../../charts/readings'
import { timeAxisOf, timeOnAxis } from '../../charts/timeAxis'
import type { Bar, Chart, Range } from '../../charts/types'
import { readFigure } from '../../figures'

const BAND: Range = [60, 140]
const GRID_STEP = 10
const LABEL_STEP = 40

function barOf({ date, data }: LogEntry): Bar {
  const values = [readFigure(data.diastolic), readFigure(data.systolic)] as const
  const color = getBloodPressureType(...values) ? 'accent_redAlert' : 'primary_purple'
  return { time: timeOnAxis(date), values, color }
}

/** In steps of 10 from one step under the band and the readings until all are inside. */
function rangeAround(values: number[]): Range {
  const [bottom, top] = extentOf([...BAND, ...values]).map(Math.trunc)
  return extentOf([...stepsBelow(bottom - GRID_STEP, top + GRID_STEP, GRID_STEP), ...values])
}

const ticksInside = ([lowest, highest]: Range) =>
  stepsBelow(Math.ceil(lowest / GRID_STEP) * GRID_STEP, Math.floor(highest) + 1, GRID_STEP).map(
    (value) => ({ value, label: value % LABEL_STEP === 0 ? String(value) : '' }),
  )

/** Nothing where no log can be drawn. */
export function bloodPressureChart(logs: LogEntry[]): Chart | undefined {
  const bars = logs.map(barOf).filter(({ time, values }) => isDrawable(time, ...values))
  if (bars.length === 0) return undefined

  const range = rangeAround(bars.flatMap(({ values }) => values))
  return {
    height: 150,
    timeAxis: timeAxisOf(bars, HOUR),
    valueAxis: { range, ticks: ticksInside(range), write: String, margin: 0, band: BAND },
    bars,
  }
}
