import { setPhoneZone, zonesAroundUtc } from '@test/phoneZone'
import { hasPassed, setTimeToDate } from './instants'
import { toLogTime } from './logTime'

const now = new Date('2024-03-05T09:30:00Z')

test.each([
  ['2024-03-05T09:29:59Z', true],
  ['2024-03-05T09:30:00.000Z', true],
  ['2024-03-05T04:30:01-05:00', false],
  ['soon', false],
])('%s has passed: %s', (instant, passed) => {
  expect(hasPassed(instant, now)).toBe(passed)
})

describe.each(zonesAroundUtc)('in $zone', ({ zone, shortDay, longDay }) => {
  setPhoneZone(zone)

  test.each([
    ['2026-06-17T23:30:45', 'minute', '2026-06-17T10:10:45'],
    ['2026-06-17T23:30:45', 'second', '2026-06-17T10:10:20'],
    [shortDay, 'minute', `${shortDay}T10:10:00`],
    [longDay, 'second', `${longDay}T10:10:20`],
  ] as const)('%s takes the clock of another day down to the %s', (date, downTo, clock) => {
    expect(toLogTime(setTimeToDate(date, '2026-01-05T10:10:20', downTo))).toBe(`${clock}.000Z`)
  })
})
