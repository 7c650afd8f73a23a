import { getLogTypesRequest } from '@/tracking/log/requests'
import { logTypeOf } from '@backend/tracking/logTypes'
import { responseWith } from '@test/fakeHttp'
import { aLog } from '@test/logs'
import { stateWithReport } from '@test/reportsStore'
import { setReportsStartDate } from './actions'
import { getDayMarks } from './calendar/marks'
import { adherenceRows } from './home/adherenceRows'
import * as selectors from './selectors'
import { weightChart } from './vitalSigns/weight/chart'
import { getAverageWeightLabel } from './vitalSigns/weight/selectors'

const temperatures = [
  aLog('TEMPERATURE', { value: '38.5', unit: 'celsius' }, '2026-06-12T00:30'),
  aLog('TEMPERATURE', { value: '100.4', unit: 'fahrenheit' }, '2026-06-12T12:00'),
  aLog('TEMPERATURE', { value: 35, unit: 'celsius' }, '2026-06-12T23:30'),
  aLog('TEMPERATURE', { value: '98.6', unit: 'fahrenheit' }, '2026-06-13T08:00'),
  aLog('TEMPERATURE', { value: '37.5', unit: 'celsius' }, '2026-06-14T08:00'),
  aLog('TEMPERATURE', { value: '96.8', unit: 'fahrenheit' }, '2026-06-15T08:00'),
  aLog('TEMPERATURE', { value: '', unit: 'celsius' }, '2026-06-16T08:00'),
]

test.each([
  ['celsius', 37, { minimumTemperature: 35, maximumTemperature: 38.5, average: 37 }],
  ['fahrenheit', 98.6, { minimumTemperature: 95, maximumTemperature: 101.3, average: 98.6 }],
  // The reports of these two were made before the unit was changed.
  ['fahrenheit', 37, { average: 98.6 }],
  ['celsius', 98.6, { average: 37 }],
])('temperatures of both units are judged in %s (average %d)', (temperatureUnit, avg, figures) => {
  const state = stateWithReport(
    { temperatures: [{ items: temperatures, avg }] },
    { temperatureUnit },
  )
  expect(selectors.getTemperatureReportData(state)).toMatchObject({
    above: 2,
    below: 2,
    ...figures,
  })
})

test('a symptom is dangerous by the levels of its type, and lists its worst log first', () => {
  const symptom = (type: string, grades: (1 | 3)[], logType = type) => ({
    log: logTypeOf(type),
    items: grades.map((grade) => ({ ...aLog(type, { grade }), logType })),
    count: grades.length,
  })
  const symptoms = [
    symptom('NAUSEA', [1, 3]),
    symptom('NAUSEA', [1]),
    symptom('NAUSEA', [3], 'UNKNOWN'),
  ]
  const worst = selectors.getWorstSymptoms(stateWithReport({ symptoms }))
  expect(worst.map(({ isDanger }) => isDanger)).toEqual([true, false, false])
  expect(worst[0].items.map(({ data }) => data.grade)).toEqual([3, 1])
})

test('a dangerous log stays dangerous once its type is no longer known', () => {
  const log = logTypeOf('NAUSEA')
  const symptoms = ([3, 1] as const).map((grade) => ({
    log,
    items: [{ ...aLog('NAUSEA', { grade }), level: log.levels?.find(({ id }) => id === grade) }],
    count: 1,
  }))
  const noTypes = getLogTypesRequest.succeeded({ payload: {}, response: responseWith([]) })
  const state = stateWithReport({ symptoms }, {}, noTypes)
  expect(selectors.getWorstSymptoms(state).map(({ isDanger }) => isDanger)).toEqual([true, false])
})

test('each pressure has its own extremes, compared as numbers', () => {
  const items = [
    aLog('BLOOD_PRESSURE', { systolic: '120', diastolic: '80' }),
    aLog('BLOOD_PRESSURE', { systolic: '95', diastolic: '100' }),
  ]
  const state = stateWithReport({ bloodPressures: [{ items, avg: { systolic: 1, diastolic: 1 } }] })
  expect(selectors.getBloodPressureReportData(state)).toMatchObject({
    minimumBloodPressure: { systolic: 95, diastolic: 80 },
    maximumBloodPressure: { systolic: 120, diastolic: 100 },
  })
})

test('a day weighs the mean of its logs in kilograms', () => {
  const items = [
    aLog('WEIGHT', { value: '72.5', unit: 'kilograms' }, '2026-06-13T00:30'),
    aLog('WEIGHT', { value: '70', unit: 'kilograms' }, '2026-06-12T23:30'),
    aLog('WEIGHT', { value: 154, unit: 'pounds' }, '2026-06-12T08:00'),
  ]
  const state = stateWithReport({ weights: [{ items, avg: 70.8, unit: 'kilograms' }] })
  const { chartData, minimumWeight, maximumWeight } = selectors.getWeightReportData(state)
  expect(chartData).toMatchObject([
    { date: Date.parse('2026-06-12T00:00-04:00'), value: 69.95 },
    { date: Date.parse('2026-06-13T00:00-04:00'), value: 72.5 },
  ])
  expect([minimumWeight, maximumWeight]).toEqual([67.95, 74.5])
})

test.each([
  ['kilograms', '70.8 kg'],
  ['kg', undefined],
])('an average weight in "%s" is told as %s, and takes nothing away', (unit, label) => {
  const items = [aLog('WEIGHT', { value: '70.8', unit: 'kilograms' })]
  const weights = [{ items, avg: 70.8, unit: unit as 'kilograms' }]
  const state = stateWithReport({ weights })
  expect(getAverageWeightLabel(state)).toBe(label)
  expect(weightChart(selectors.getWeightReportData(state), 'kilograms')?.dots).toHaveLength(1)
})

test.each([
  ['2026-06-17', undefined, false],
  ['2026-06-18', undefined, true],
  // After a flight to the west.
  ['2026-06-16', undefined, true],
  ['2026-06-18', setReportsStartDate('2026-05-01T04:00:00.000Z'), false],
] as const)('on %s the period up to 17 June, after %j, is outdated: %s', (today, choice, is) => {
  jest.useFakeTimers({ now: Date.parse('2026-06-17T10:00-04:00') })
  expect(selectors.getIsPeriodOutdated(today)(stateWithReport({}, {}, choice))).toBe(is)
  jest.useRealTimers()
})

test.each([
  [{ total: 5, taken: 3, skipped: 1, adherence: 60.4 }, ['60%', '3/5', '1/5', '1/5']],
  [{ total: 4, taken: 4, asNeeded: 2, adherence: 100 }, ['100%', '4/4', '2']],
  [{ total: 2 }, ['0%', '2/2']],
  [{ total: 5, taken: null, skipped: 1, adherence: null }, ['1/5']],
  [{ total: null, taken: 3, asNeeded: 2, adherence: 60 }, ['60%', '2']],
  [{ total: 0, adherence: 0, asNeeded: 2 }, ['2']],
  [{ total: 0, taken: 3 }, []],
])('the adherence %j is told as %j', (medicationAdherence, values) => {
  const figures = selectors.getMedicationsReportData(stateWithReport({ medicationAdherence }))
  expect(adherenceRows(figures).map(({ value }) => value)).toEqual(values)
})

test.each([
  ['danger', [aLog('HEADACHE', { grade: 1 }), aLog('NAUSEA', { grade: 3 })]],
  ['symptoms', [aLog('WALKING', {}), aLog('NAUSEA', { grade: 2 })]],
  ['activity', [aLog('FEELING', {}), aLog('WALKING', {})]],
  [undefined, [aLog('FEELING', {}), aLog('TEMPERATURE', { value: 40 })]],
])('a day of the calendar is marked: %s', (mark, items) => {
  const state = stateWithReport({ days: [{ date: '2026-06-17', count: 2, items }] })
  expect(getDayMarks(state).get('2026-06-17')).toBe(mark)
})
