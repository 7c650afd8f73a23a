import { formatTime } from './dates'
import { dayOfLog, readLogTime, toLogTime } from './logTime'

test('a late log keeps its digits and its day behind UTC, however often it is read and written', () => {
  const time = toLogTime('2026-07-03T23:30:15.250-04:00')
  expect(time).toBe('2026-07-03T23:30:15.250Z')
  expect(dayOfLog(time)).toBe('2026-07-03')
  expect(formatTime(readLogTime(time))).toBe('23:30')
  expect(toLogTime(readLogTime(time))).toBe(time)
})
