import { aLog } from '@test/logs'
import { averageWakeupFeeling } from './averageFeeling'

it.each([
  [['0', 0.25], 0.125],
  [[0], 0],
  [[1, null], 1],
  [[null, undefined], undefined],
])('the feelings %j on waking average %s', (feelings, average) => {
  const logs = feelings.map((wakeupFeeling) => aLog('WAKEUP_FEELING', { wakeupFeeling }))
  expect(averageWakeupFeeling(logs)).toBe(average)
})
