import { temperatureUnitsMap } from '@/accounts/user/units'
import { aLog } from '@test/logs'
import { updateLogs } from '../log/actions'
import { logReducer } from '../log/reducer'
import { getLogged } from '../log/selectors'
import type { DailyLogClass, LogEntry } from '../log/types'
import { activityText } from './activityText'
import { logRowOf } from './logRows'

const LATER = '2026-06-17T18:00'
const inPounds = aLog('WEIGHT', { value: 160, unit: 'pounds' })
const pressure = aLog('BLOOD_PRESSURE', { systolic: '120', diastolic: '80' })
const nap = aLog('WAKEUP_FEELING', {
  bedTime: '2026-06-17T12:00Z',
  wakeupTime: '2026-06-17T13:35Z',
})

test.each<[DailyLogClass, LogEntry[], string, string | undefined, string]>([
  ['SYMPTOMS', [], 'Symptoms', undefined, 'LogSymptoms'],
  ['SYMPTOMS', [aLog('RASH', { grade: 1 })], '1 symptom', 'Keep logging symptoms', 'LogSymptoms'],
  ['TEMPERATURE', [], 'Temperature', undefined, 'LogTemperature'],
  [
    'TEMPERATURE',
    [aLog('TEMPERATURE', { value: 37.46, unit: 'celsius' })],
    '99.4°F latest log',
    'Logged 1 time',
    'TemperatureLogsList',
  ],
  ['FEELING', [], 'How are you?', undefined, 'FeelingSeverity'],
  [
    'FEELING',
    [aLog('FEELING', { value: 0.3 }), aLog('FEELING', { value: 0.456 }, LATER)],
    '46% in control',
    undefined,
    'LogFeeling',
  ],
  ['ACTIVITY', [], 'Activities', 'Steps not connected', 'LogSteps'],
  ['WEIGHT', [], 'Weight', undefined, 'LogWeight'],
  ['WEIGHT', [inPounds], '11st 6lbs', undefined, 'WeightLogsList'],
  [
    'WEIGHT',
    [inPounds, aLog('WEIGHT', { value: 70 })],
    '11st 6lbs latest log',
    undefined,
    'WeightLogsList',
  ],
  ['SLEEP', [], 'Sleep', undefined, 'LogSleep'],
  ['SLEEP', [nap, nap], '3h 10min last log', undefined, 'SleepLogsList'],
  ['BLOOD_PRESSURE', [], 'Blood pressure', undefined, 'LogBloodPressure'],
  [
    'BLOOD_PRESSURE',
    [pressure, aLog('BLOOD_PRESSURE', { systolic: 130, diastolic: 85 }, LATER)],
    '130/85 latest log',
    'Logged 2 times',
    'BloodPressureLogsList',
  ],
])('the row of %s (%#)', (id, data, title, subtitle, route) => {
  const row = logRowOf(id, {
    logged: getLogged({ log: logReducer(undefined, updateLogs({ data })) }),
    steps: { steps: 0, title: 'Steps not connected' },
    temperatureUnit: temperatureUnitsMap.fahrenheit,
    weightUnit: 'stones',
  })
  expect(row).toEqual({ id, title, subtitle, route })
})

test.each([
  [0, 1, '1 activity'],
  [999, 0, '999 steps'],
  [1000, 0, '1K steps'],
  [1500, 2, '1.5K steps, 2 activities'],
  [1999, 0, '2.0K steps'],
  [2040, 0, '2K steps'],
])('%i steps and %i activities', (steps, activities, text) => {
  expect(activityText(steps, activities)).toBe(text)
})
