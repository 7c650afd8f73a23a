import { formatCalendarDate } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import { DAY } from '@/core/time/durations'
import { startOfLogDay } from '@/core/time/logTime'
import type { LogEntry } from '@/tracking/log/types'
import { pointsOf } from '../charts/readings'
import { timeAxisOf, timeOnAxis } from '../charts/timeAxis'
import type { Chart, Point } from '../charts/types'
import { mean, readFigure } from '../figures'

const DAYS_OF_A_REVERSED_PERIOD = 14

const write = (value: number) => `${Math.round(value * 100)}%`

const TICKS = [0, 0.25, 0.5, 0.75, 1].map((value) => ({ value, label: write(value) }))

/** The day's average, at its start. A day without a feeling has none: 0 would be "Struggling". */
function averageOf(items: LogEntry[]): Point[] {
  const feelings = pointsOf(items, ({ data }) => readFigure(data.value))
  if (feelings.length === 0) return []
  const average = mean(feelings.map(({ value }) => value))
  return [{ time: Math.floor(feelings[0].time / DAY) * DAY, value: average }]
}

function firstAndLastDay(startDate: DateLike, endDate: DateLike) {
  const days = daysBetween(startDate, endDate) + 1
  const first = timeOnAxis(startOfLogDay(formatCalendarDate(startDate)))
  return [first, first + ((days > 0 ? days : DAYS_OF_A_REVERSED_PERIOD) - 1) * DAY]
}

/** Over the whole period, with a point for each day that has feelings; nothing without any. */
export function wellbeingChart(
  days: readonly { items: LogEntry[] }[],
  startDate: DateLike,
  endDate: DateLike,
): Chart | undefined {
  const [first, last] = firstAndLastDay(startDate, endDate)
  const points = days
    .flatMap(({ items }) => averageOf(items))
    .filter(({ time }) => time >= first && time <= last)
    .sort((earlier, later) => earlier.time - later.time)
  if (points.length === 0) return undefined

  return {
    height: 150,
    timeAxis: timeAxisOf([{ time: first }, { time: last }]),
    valueAxis: { range: [0, 1], ticks: TICKS, write, margin: 5 },
    line: points,
    dots: points.map((point) => ({ ...point, color: 'primary_purple' })),
  }
}
