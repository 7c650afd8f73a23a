import type { DailyLogClass } from './types'

/** The order of the classes wherever the daily log lists them. */
export const dailyLogOrder: readonly DailyLogClass[] = [
  'SYMPTOMS',
  'TEMPERATURE',
  'FEELING',
  'ACTIVITY',
  'WEIGHT',
  'SLEEP',
  'BLOOD_PRESSURE',
]
