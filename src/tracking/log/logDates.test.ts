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
  expect(toLogTime(composeDateAndTime(day, TIME, NOW))).toBe(ofForm)
})
