import { formatDate } from './dates'
import { latestTime } from './latestTime'

test.each([
  ['this morning', '07:15', '2026-06-17T07:30', '2026-06-17T07:15'],
  ['just after midnight', '00:15', '2026-06-17T00:20', '2026-06-17T00:15'],
  ['last night, said in the late evening', '00:10', '2026-06-17T23:20', '2026-06-17T00:10'],
  ['last evening', '23:50', '2026-06-17T00:20', '2026-06-16T23:50'],
  [
    'yesterday, at a time that is still to come today',
    '22:00',
    '2026-06-17T07:30',
    '2026-06-16T22:00',
  ],
  ['now, rounded up', '08:00', '2026-06-17T07:30', '2026-06-17T08:00'],
  ['now, rounded up to midnight', '00:00', '2026-06-16T23:55', '2026-06-17T00:00'],
  ['a whole day ago', '08:30', '2026-06-17T07:30', '2026-06-16T08:30'],
])('what was done %s', (_, clockTime, now, expected) => {
  const moment = latestTime(`2026-06-01T${clockTime}`, now)
  expect(formatDate(moment, 'YYYY-MM-DDTHH:mm')).toBe(expected)
})
