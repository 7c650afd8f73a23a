/*
 * Checks which greeting goes with a time, a name and a date of birth. The clock strings have no
 * zone, so new Date reads them as local time, and the same results must hold in each zone.
 */
import { setPhoneZone, zonesAroundUtc } from '@test/phoneZone'
import { getGreeting } from './greeting'

describe.each(zonesAroundUtc)('in $zone', ({ zone }) => {
  setPhoneZone(zone)

  // The times sit on both sides of noon, 18:00 and midnight. 1 November against a birth on 11
  // January would catch month and day run together without care.
  test.each([
    ['2027-06-17T00:00', 'Ann', '1971-01-11', 'morningPersonal'],
    ['2027-06-17T11:59', '', null, 'morning'],
    ['2027-06-17T12:00', 'Ann', null, 'afternoonPersonal'],
    ['2027-06-17T17:59', '', null, 'afternoon'],
    ['2027-06-17T18:00', 'Ann', null, 'eveningPersonal'],
    ['2027-01-10T23:59', 'Ann', '1971-01-11', 'eveningPersonal'],
    ['2027-01-11T00:00', 'Ann', '1971-01-11', 'birthdayPersonal'],
    ['2027-01-11T23:59', '', '1971-01-11', 'birthday'],
    ['2027-11-01T09:00', '', '1971-01-11', 'morning'],
    ['2028-02-29T09:00', '', '1972-02-29', 'birthday'],
    ['2027-03-01T09:00', '', '1972-02-29', 'morning'],
  ] as const)('at %s, "%s" born on %s is greeted with %s', (clock, name, born, greeting) => {
    expect(getGreeting(name, born, new Date(clock))).toBe(`app.dashboard.greeting.${greeting}`)
  })
})
