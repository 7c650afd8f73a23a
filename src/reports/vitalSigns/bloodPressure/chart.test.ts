import { aLog } from '@test/logs'
import { bloodPressureChart } from './chart'

const chartOf = (...readings: string[]) =>
  bloodPressureChart(
    readings.map((reading) => {
      const [systolic, diastolic] = reading.split('/')
      return aLog('BLOOD_PRESSURE', { systolic, diastolic })
    }),
  )

it.each([
  [['120/70'], [50, 140], [50, 140], '80 120'],
  [['165/90', '99/70'], [50, 170], [50, 170], '80 120 160'],
  [['200/100', '90/40'], [30, 200], [30, 200], '40 80 120 160 200'],
  [['85/55'], [45, 145], [50, 140], '80 120'],
])('for %j runs over %j, with grid lines over %j and labels at %s', (logs, range, grid, labels) => {
  const { valueAxis } = chartOf(...logs)!
  const { ticks } = valueAxis

  expect(valueAxis.range).toEqual(range)
  expect([ticks[0].value, ticks.at(-1)?.value]).toEqual(grid)
  expect(ticks.flatMap(({ label }) => label || []).join(' ')).toBe(labels)
})

it('draws a bar from diastolic to systolic, red for a low or a high reading', () => {
  expect(chartOf('139/89', '140/89', '85/55', '120/')?.bars).toMatchObject([
    { values: [89, 139], color: 'primary_purple' },
    { values: [89, 140], color: 'accent_redAlert' },
    { values: [55, 85], color: 'accent_redAlert' },
  ])
})
