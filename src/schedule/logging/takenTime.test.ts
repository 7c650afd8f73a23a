import { addDays, formatDate } from '@/core/time/dates'
import { setPhoneZone, zonesAroundUtc } from '@test/phoneZone'
import { momentTaken } from './takenTime'

const onTheClock = (time: Date) => formatDate(time, 'YYYY-MM-DDTHH:mm')

describe.each(zonesAroundUtc)('in $zone', ({ zone, shortDay, longDay }) => {
  setPhoneZone(zone)

  test.each([
    ['last night, just after midnight', '00:20', '2026-06-16T22:00', '2026-06-17T00:20'],
    ['last night, this morning', '08:10', '2026-06-16T22:00', '2026-06-17T08:10'],
    ['last night, somewhat early', '21:40', '2026-06-16T22:00', '2026-06-16T21:40'],
    ['this morning, late last night', '23:50', '2026-06-17T02:00', '2026-06-16T23:50'],
    ['this morning, six hours early', '02:00', '2026-06-17T08:00', '2026-06-17T02:00'],
    ['this evening, already', '09:15', '2026-06-17T18:00', '2026-06-17T09:15'],
    ['last night, at a time to come', '10:05', '2026-06-16T22:00', '2026-06-17T10:00'],
    ['this morning, at a time to come', '11:00', '2026-06-17T08:00', '2026-06-17T10:00'],
    ['this evening, at a time to come', '18:00', '2026-06-17T18:00', '2026-06-17T10:00'],
    ['days ago, before noon', '11:00', '2026-06-10T08:00', '2026-06-10T11:00'],
    ['days ago, after midnight', '01:00', '2026-06-10T08:00', '2026-06-11T01:00'],
  ])('a dose due %s, taken at %s', (_, clockTime, due, taken) => {
    const picked = `2026-06-01T${clockTime}`
    expect(onTheClock(momentTaken(picked, due, '2026-06-17T10:00:40'))).toBe(taken)
  })

  test.each([
    ['00:00', '2026-06-17T23:58'],
    ['09:15', '2026-06-17T09:15'],
  ])('just before midnight, %s is a moment of today', (clockTime, taken) => {
    const picked = `2026-06-01T${clockTime}`
    expect(onTheClock(momentTaken(picked, '2026-06-17T23:30', '2026-06-17T23:58'))).toBe(taken)
  })

  test.each([shortDay, longDay])('the night of the clock change on %s has all its times', (day) => {
    const due = `${addDays(day, -1)}T22:00`
    const takenAt = (clockTime: string) =>
      onTheClock(momentTaken(`2026-06-01T${clockTime}`, due, `${day}T12:00`))
    expect(['16:00', '23:59', '00:20', '08:10', '12:00'].map(takenAt)).toEqual([
      `${addDays(day, -1)}T16:00`,
      `${addDays(day, -1)}T23:59`,
      `${day}T00:20`,
      `${day}T08:10`,
      `${day}T12:00`,
    ])
  })
})
