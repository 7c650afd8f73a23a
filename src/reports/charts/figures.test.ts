/*
 * Checks the spoken figures of a chart against real blood pressure and weight charts, including
 * the way their axes write a value.
 */
import { aLog } from '@test/logs'
import { bloodPressureChart } from '../vitalSigns/bloodPressure/chart'
import { weightChart } from '../vitalSigns/weight/chart'
import { figuresOf } from './figures'

test('a chart tells its last, its lowest and its highest reading in the unit of its axis', () => {
  const pressures = ['120/70', '165/90', '130/62'].map((reading, day) => {
    const [systolic, diastolic] = reading.split('/')
    return aLog('BLOOD_PRESSURE', { systolic, diastolic }, `2026-06-1${day}T08:00`)
  })
  const weights = { allWeightLogs: [aLog('WEIGHT', { value: '70.5', unit: 'kilograms' })] }

  // The lowest and highest are taken over both numbers of all readings: 62 is a diastolic value,
  // 165 a systolic one.
  expect(figuresOf(bloodPressureChart(pressures)!)).toEqual({
    last: '130/62',
    lowest: '62',
    highest: '165',
  })
  // 70.5 kg are about 155.4 lbs, which is 11 stones of 14 lbs and 1 lb.
  expect(figuresOf(weightChart(weights, 'stones')!).last).toBe('11st 1lbs')
})
