import { findRefusal } from './validation'

const tooLong = 'app.logs.logSleep.errors.tooLong'

test.each([
  ['2026-03-14T21:59-04:00', 'app.logs.logSleep.errors.negative'],
  ['2026-03-14T22:00-04:00', undefined],
  ['2026-03-15T22:00-04:00', undefined],
  ['2026-03-15T22:01-04:00', tooLong],
  // The clocks went back: the same time of day is 25 hours later.
  ['2026-03-15T22:00-05:00', tooLong],
])('a night from 22:00 on the 14th until %s', (wakeupTime, refusal) => {
  const bedTime = '2026-03-14T22:00-04:00'
  expect(findRefusal({ bedTime, wakeupTime, wakeupFeeling: 1 })).toBe(refusal)
})
