import { setPhoneZone, zonesAroundUtc } from '@test/phoneZone'
import { addDays } from './dates'
import { daysBetween, endOfDay, startOfDay } from './days'

const hoursOf = (day: string) =>
  (endOfDay(day).getTime() + 1 - startOfDay(day).getTime()) / 3_600_000

const changingAtMidnight = {
  zone: 'America/Santiago',
  shortDay: '2026-09-06',
  longDay: '2026-04-04',
}

describe.each([...zonesAroundUtc, changingAtMidnight])(
  'in $zone',
  ({ zone, shortDay, longDay }) => {
    setPhoneZone(zone)

    test.each([
      [shortDay, 23],
      [longDay, 25],
    ])('%s has %i hours and counts as one day', (day, hours) => {
      expect(hoursOf(day)).toBe(hours)
      expect(daysBetween(`${day}T00:00`, `${addDays(day, 1)}T00:00`)).toBe(1)
      expect(daysBetween(`${day}T23:59`, `${day}T00:00`)).toBe(0)
    })
  },
)
