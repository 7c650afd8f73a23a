import { setPhoneZone, zonesAroundUtc } from '@test/phoneZone'
import { defaultTakeTime, timeOnChosenDay } from './takeTimes'

describe.each(zonesAroundUtc)('in $zone', ({ zone, shortDay, longDay }) => {
  setPhoneZone(zone)
  const now = '2026-11-17T09:00:20'

  test.each([
    ['2026-11-16', '2026-11-17', '2026-11-16T09:00'],
    [shortDay, '2026-11-17', `${shortDay}T09:00`],
    [longDay, '2026-11-17', `${longDay}T09:00`],
    ['2026-11-17', '2026-11-17', now],
    ['2026-11-18', '2026-11-17', now],
    ['2026-11-16', '2026-11-16', now],
  ] as const)(
    'with %s selected and %s shown as today, an as-needed dose is taken at %s',
    (day, shownAsToday, taken) => {
      expect(timeOnChosenDay(day, shownAsToday, now)).toEqual(new Date(taken))
    },
  )

  test.each([
    ['2026-11-17T18:00', now],
    ['2026-11-17T08:00', '2026-11-17T08:00'],
    ['2026-11-16T23:30', '2026-11-16T23:30'],
  ])('a dose due at %s proposes %s', (due, proposed) => {
    expect(defaultTakeTime(due, now)).toEqual(new Date(proposed))
  })
})
