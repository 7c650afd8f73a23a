import { dayIn, formatTimeWithTimezone, haveSameClocks, momentIn } from './zones'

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

test.each([
  ['Pacific/Auckland', '2026-06-17T00:00', '2026-06-16T12:00:00.000Z'],
  ['America/Los_Angeles', '2026-06-17T23:59:59.999', '2026-06-18T06:59:59.999Z'],
  // The clocks skip the first of these times, and show the second twice.
  ['Europe/London', '2026-03-29T01:30', '2026-03-29T01:30:00.000Z'],
  ['Europe/London', '2026-10-25T01:30', '2026-10-25T00:30:00.000Z'],
  ['Europe/London', '2026-10-25T08:00', '2026-10-25T08:00:00.000Z'],
])('the clocks of %s show %s at %s', (zone, clock, moment) => {
  expect(momentIn(zone, clock).toISOString()).toBe(moment)
  expect(dayIn(zone, moment)).toBe(clock.slice(0, 10))
})

test.each([
  ['Asia/Kolkata', 'Asia/Calcutta', true],
  ['Europe/Kyiv', 'Europe/Kiev', true],
  // For half of the year they do.
  ['Europe/London', 'Africa/Accra', false],
  ['Europe/London', 'Nowhere/Land', false],
])('the clocks of %s and %s agree: %s', (one, other, agree) => {
  expect(haveSameClocks(one, other, Date.parse('2026-01-10T12:00Z'))).toBe(agree)
})
