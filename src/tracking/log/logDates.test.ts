import { getLogDate } from './logDates'

test.each([
  ['2026-11-02', '2026-11-02T23:07:33.250Z'],
  // The clocks have gone back since.
  ['2026-10-31', '2026-10-31T23:07:33.000Z'],
] as const)('a log for %s keeps the time of day', (day, time) => {
  expect(getLogDate(day, Date.parse('2026-11-02T23:07:33.250-05:00'))).toBe(time)
})
