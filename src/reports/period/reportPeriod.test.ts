/*
 * Checks that moving a period's end keeps its length and its bounds at whole days.
 */
import { formatDate } from '@/core/time/dates'
import { movedToEndOn, reportPeriod } from './reportPeriod'

// The rows cross the end of February in a common and in a leap year, and dates around spring and
// autumn clock changes.
test.each([
  ['2023-03-14', '2023-03-10', '2023-02-25'],
  ['2024-03-14', '2024-03-10', '2024-02-26'],
  ['2024-03-09', '2024-03-20', '2024-03-07'],
  ['2024-11-10', '2024-10-20', '2024-10-07'],
])('14 days up to %s stay 14 when they end on %s, whatever the clocks do', (from, to, first) => {
  const { startDate, endDate } = movedToEndOn(reportPeriod(from, 13), to)
  expect([startDate, endDate].map((end) => formatDate(end, 'YYYY-MM-DD HH:mm:ss.SSS'))).toEqual([
    `${first} 00:00:00.000`,
    `${to} 23:59:59.999`,
  ])
})
