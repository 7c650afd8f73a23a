import { formatTimeWithTimezone } from './zones'

test.each([
  ['Europe/London', '2024-07-05T08:00:00Z', '09:00 BST'],
  ['Europe/London', '2024-01-05T00:00:00Z', '00:00 GMT'],
  ['America/New_York', '2024-07-05T16:00:00Z', '12:00 EDT'],
  ['Asia/Kolkata', '2024-07-05T08:00:00Z', '13:30 GMT+5:30'],
  // This hour does not exist on the phone's own clock.
  ['Europe/London', '2024-03-10T02:30:00Z', '02:30 GMT'],
  ['Nowhere/Land', '2024-07-05T08:00:00Z', ''],
  ['Europe/London', 'soon', ''],
])('in %s, %s is "%s"', (zone, moment, time) => {
  expect(formatTimeWithTimezone(moment, zone, true)).toBe(time)
  expect(formatTimeWithTimezone(moment, zone)).toBe(time.split(' ')[0])
})
