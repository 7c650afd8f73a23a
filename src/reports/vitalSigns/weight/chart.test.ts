import type { WeightUnitId } from '@/accounts/user/units'
import { aLog } from '@test/logs'
import { weightChart } from './chart'

const reportOf = (values: number[], unit: WeightUnitId) => ({
  allWeightLogs: values.map((value) => aLog('WEIGHT', { value, unit })),
  averageUnit: unit,
})

it.each<[WeightUnitId, string]>([
  ['kilograms', '70.5 kg'],
  ['pounds', '155 lbs'],
  ['stones', '11st 1lbs'],
])('has one tick for a single log, labelled in %s', (shown, label) => {
  const { valueAxis } = weightChart(reportOf([70.5], 'kilograms'), shown)!
  expect(valueAxis).toMatchObject({ ticks: [{ value: 70.5, label }], range: [69.5, 71.5] })
})

it('puts a single log of another unit on its tick', () => {
  const { line, valueAxis } = weightChart(
    { ...reportOf([70.5], 'kilograms'), averageUnit: 'pounds' },
    'pounds',
  )!
  expect(line).toMatchObject([{ value: 155 }])
  expect(valueAxis.ticks).toEqual([{ value: 155, label: '155 lbs' }])
})

it.each<[number[], WeightUnitId, string[]]>([
  [[70.3, 70.3, 70.3], 'kilograms', ['70.3 kg']],
  [[70, 70.1], 'kilograms', ['70.0 kg', '70.1 kg']],
  [[68.4, 73.2], 'kilograms', ['68.0 kg', '70.0 kg', '72.0 kg', '74.0 kg']],
  [[154.2, 154.6], 'pounds', ['154 lbs', '155 lbs']],
  [[153, 155], 'stones', ['10st 13lbs', '11st 0lbs', '11st 1lbs']],
])('labels %j in %s with round values that differ', (values, unit, labels) => {
  const { ticks, range } = weightChart(reportOf(values, unit), unit)!.valueAxis

  expect(ticks.map(({ label }) => label)).toEqual(labels)
  expect(range[0]).toBeLessThanOrEqual(Math.min(...values))
  expect(range[1]).toBeGreaterThanOrEqual(Math.max(...values))
})

it.each<[WeightUnitId, number[]]>([
  ['kilograms', [70, 69.9, 69.9]],
  ['stones', [154, 154, 154]],
])('plots logs of every unit in that of the average, %s', (averageUnit, values) => {
  const allWeightLogs = [
    aLog('WEIGHT', { value: '70', unit: 'kilograms' }),
    aLog('WEIGHT', { value: '154', unit: 'pounds' }),
    aLog('WEIGHT', { value: 154, unit: 'stones' }),
    aLog('WEIGHT', { unit: 'pounds' }),
  ]
  const { line } = weightChart({ allWeightLogs, averageUnit }, 'pounds')!

  expect(line?.map(({ value }) => value)).toEqual(values)
})
