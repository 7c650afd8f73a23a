import { setPhoneZone, zonesAroundUtc } from '@test/phoneZone'
import { clampAsRequiredMedicationDate, defaultTakeTime } from './takeTimes'

describe.each(zonesAroundUtc)('in $zone', ({ zone }) => {
  setPhoneZone(zone)
  const now = '2026-06-17T09:00:20'

  test.each([
    ['2026-06-18T00:10', '2026-06-17T00:10:20'],
    ['2026-06-16T23:50', '2026-06-16T23:50'],
    [null, now],
  ])('an as-needed dose for %s is logged at %s', (chosen, logged) => {
    expect(clampAsRequiredMedicationDate(chosen, now)).toEqual(new Date(logged))
  })

  test.each([
    ['2026-06-17T18:00', now],
    ['2026-06-17T08:00', '2026-06-17T08:00'],
    ['2026-06-16T23:30', '2026-06-16T23:30'],
  ])('a dose due at %s proposes %s', (due, proposed) => {
    expect(defaultTakeTime(due, now)).toEqual(new Date(proposed))
  })
})
