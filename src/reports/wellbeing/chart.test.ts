import { endOfDay, startOfDay } from '@/core/time/days'
import { aLog } from '@test/logs'
import { wellbeingChart } from './chart'

const day = (clock: string, ...values: (string | number)[]) => ({
  items: values.map((value) => aLog('FEELING', { value }, clock)),
})
const march = (date: number) => Date.UTC(2026, 2, date)

/** New York changes its clocks on 8 March. */
const chartOf = (days: ReturnType<typeof day>[], end = '2026-03-15') =>
  wellbeingChart(days, startOfDay('2026-03-01'), endOfDay(end))

it('plots the average of each logged day of the period, a 0 too, and nothing in between', () => {
  const { line, timeAxis } = chartOf([
    day('2026-02-28T23:59', 1),
    day('2026-03-02T00:30', '0.20', '0.60'),
    day('2026-03-03T12:00'),
    day('2026-03-15T23:30', 0),
    day('2026-03-16T00:00', 1),
  ])!

  expect(line).toEqual([
    { time: march(2), value: 0.4 },
    { time: march(15), value: 0 },
  ])
  expect(timeAxis.range).toEqual([march(1), march(15)])
})

it('has no chart for a period without feelings', () => {
  expect(chartOf([day('2026-03-03T12:00'), day('2026-04-01T12:00', 1)])).toBeUndefined()
})

it.each([
  ['2026-03-15', 15, false],
  ['2026-03-16', 16, true],
  ['2026-02-20', 14, false],
])('for a period that ends on %s shows %d days; zoom: %s', (end, lastDay, isZoomable) => {
  expect(chartOf([day('2026-03-03T12:00', 1)], end)?.timeAxis).toEqual({
    range: [march(1), march(lastDay)],
    isZoomable,
  })
})
