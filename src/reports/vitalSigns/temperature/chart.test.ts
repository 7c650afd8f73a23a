import type { TemperatureUnitId } from '@/accounts/user/units'
import type { LogData } from '@/tracking/log/types'
import { aLog } from '@test/logs'
import { temperatureChart } from './chart'

const chartOf = (values: LogData['value'][], unit: TemperatureUnitId = 'celsius') =>
  temperatureChart(
    values.map((value) => aLog('TEMPERATURE', { value, unit })),
    unit,
  )

it.each<[number[], TemperatureUnitId, string, string, number]>([
  [[36.5, 39], 'celsius', '35°C', '39°C', 9],
  [[39.3], 'celsius', '35°C', '39.5°C', 10],
  [[34.3], 'celsius', '34.3°C', '39.3°C', 11],
  [[34.2, 39.7], 'celsius', '34.2°C', '39.7°C', 12],
  [[98.6], 'fahrenheit', '95°F', '102.2°F', 9],
  [[104], 'fahrenheit', '95°F', '104°F', 11],
])('has ticks for %j in %s from %s to %s', (values, unit, first, last, count) => {
  const { valueAxis, height } = chartOf(values, unit)!
  const labels = valueAxis.ticks.map(({ label }) => label)

  expect([labels[0], labels.at(-1), labels.length]).toEqual([first, last, count])
  expect(height).toBe(20 * count)
})

it.each<[TemperatureUnitId, number[]]>([
  ['celsius', [35.9, 36, 37.7, 37.8]],
  ['fahrenheit', [96.7, 96.8, 99.9, 100]],
])('in %s draws red only what lies outside the band', (unit, values) => {
  const { dots, valueAxis } = chartOf(values, unit)!

  expect(valueAxis.band).toEqual(values.slice(1, 3))
  expect(dots?.map(({ color }) => color === 'accent_redAlert')).toEqual([true, false, false, true])
})

it('plots logs oldest first and at their own digits', () => {
  const logs = [
    aLog('TEMPERATURE', { value: '37.0' }, '2026-06-17T00:30'),
    aLog('TEMPERATURE', { value: 38 }, '2026-06-15T23:45'),
  ]
  const { line, timeAxis } = temperatureChart(logs, 'celsius')!

  expect(line).toEqual([
    { time: Date.UTC(2026, 5, 15, 23, 45), value: 38 },
    { time: Date.UTC(2026, 5, 17, 0, 30), value: 37 },
  ])
  expect(timeAxis.range[1]).toBe(Date.UTC(2026, 5, 17, 1, 30))
})

it('gives no point to a value that is no number', () => {
  expect(chartOf(['', 'high', undefined, '37'])?.line).toMatchObject([{ value: 37 }])
  expect(chartOf(['high'])).toBeUndefined()
})
