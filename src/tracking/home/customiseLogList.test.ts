import { dailyLogOrder } from '../log/dailyLogOrder'
import type { DailyLogClass } from '../log/types'
import { customiseLogList } from './customiseLogList'

// The compiler asks here for each new class.
const classes: Record<DailyLogClass, true> = {
  SYMPTOMS: true,
  TEMPERATURE: true,
  FEELING: true,
  ACTIVITY: true,
  WEIGHT: true,
  SLEEP: true,
  BLOOD_PRESSURE: true,
}

test.each([
  ['the daily log', dailyLogOrder],
  ['the choice of what to track', customiseLogList.map(({ id }) => id)],
])('%s lists every class once', (_, listed) => {
  expect([...listed].sort()).toEqual(Object.keys(classes).sort())
})
