import { toLogTime } from '@/core/time/logTime'
import { composeDateAndTime, getLogDate } from './logDates'

const TIME = '2026-11-02T23:07:33.250-05:00'
const NOW = Date.parse(TIME)

test.each([
  ['2026-11-02', '2026-11-02T23:07:33.250Z', '2026-11-02T23:07:33.250Z'],
  // The clocks have gone back since.
  ['2026-10-31', '2026-10-31T23:07:33.000Z', '2026-10-31T23:07:00.000Z'],
] as const)('a log for %s keeps the time of day', (day, ofNewLog, ofForm) => {
  expect(getLogDate(day, TIME, NOW)).toBe(ofNewLog)
  expect(toLogTime(composeDateAndTime(day, TIME))).toBe(ofForm)
})

test('a form that was opened before midnight is saved on the day that has begun', () => {
  const opened = new Date(2026, 10, 1, 7, 30)
  expect(toLogTime(composeDateAndTime('2026-11-02', opened))).toBe('2026-11-02T07:30:00.000Z')
})
