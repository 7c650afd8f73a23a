import { scaleLinear } from 'd3-scale'

import type { WeightUnitId } from '@/accounts/user/units'
import type { LogEntry } from '@/tracking/log/types'
import { convertWeight, getWeightLabel } from '@/tracking/vitalSigns/weight/conversion'
import { extentOf } from '../../charts/ranges'
import { pointsOf } from '../../charts/readings'
import { timeAxisOf } from '../../charts/timeAxis'
import type { Chart, Range } from '../../charts/types'
import { readFigure } from '../../figures'

type Weights = { allWeightLogs: LogEntry[]; averageUnit?: WeightUnitId | '' }

const WISHED_TICKS = 3

/** Round values around the weights, none finer than its label: a tenth of a kilogram, a pound. */
function roundTicks([lowest, highest]: Range, unit: WeightUnitId) {
  const parts = unit === 'kilograms' ? 10 : 1
  const inParts = (value: number) => Number((value * parts).toFixed(6))
  return scaleLinear()
    .domain([Math.floor(inParts(lowest)), Math.ceil(inParts(highest))])
    .nice(WISHED_TICKS)
    .ticks(WISHED_TICKS)
    .filter(Number.isInteger)
    .map((tick) => tick / parts)
}

/** A single weight stands on its own line: the average can lie a rounding beside it. */
const getYTickValues = (values: number[], unit: WeightUnitId) =>
  values.length === 1 ? values : roundTicks(extentOf(values), unit)

/** Weights that are all the same stand in the middle, also beside a tick that was rounded. */
function rangeOf(values: number[], ticks: number[]): Range {
  const [lowest, highest] = extentOf([...values, ...ticks])
  return ticks.length > 1 ? [lowest, highest] : [lowest - 1, highest + 1]
}

/** Plotted in the unit of the average and labelled in the user's. Nothing without a weight. */
export function weightChart(report: Weights, shownUnit: WeightUnitId): Chart | undefined {
  const unit = report.averageUnit || shownUnit
  const points = pointsOf(report.allWeightLogs, ({ data }) =>
    Number(convertWeight(readFigure(data.value), data.unit)[unit].value),
  )
  if (points.length === 0) return undefined

  const values = points.map(({ value }) => value)
  const ticks = getYTickValues(values, unit)
  const write = (value: number) => getWeightLabel(value, unit, shownUnit)
  return {
    height: 150,
    timeAxis: timeAxisOf(points),
    valueAxis: {
      range: rangeOf(values, ticks),
      ticks: ticks.map((value) => ({ value, label: write(value) })),
      write,
      margin: 5,
    },
    line: points,
    dots: points.map((point) => ({ ...point, color: 'primary_purple' })),
  }
}
