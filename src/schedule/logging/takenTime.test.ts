import { addDays, formatDate } from '@/core/time/dates'
import { toInstant } from '@/core/time/instants'
import { setPhoneZone, zonesAroundUtc } from '@test/phoneZone'
import { momentTaken, takenTimeOfDose, withSecondsOf } from './takenTime'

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
    ['this morning, at a time to come', '11:00', '2026-06-17T08:00', '2026-06-16T11:00'],
    ['this evening, at a time to come', '11:00', '2026-06-17T18:00', '2026-06-16T11:00'],
    ['days ago, before noon', '11:00', '2026-06-10T08:00', '2026-06-10T11:00'],
    ['days ago, after midnight', '01:00', '2026-06-10T08:00', '2026-06-11T01:00'],
  ])('a dose due %s, taken at %s', (_, clockTime, due, taken) => {
    const picked = `2026-06-01T${clockTime}`
    expect(onTheClock(momentTaken(picked, due, '2026-06-17T10:00:40'))).toBe(taken)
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

  test.each([
    ['keeps its day while another is browsed', '2026-06-17T08:00', '2026-06-17T08:00'],
    ['is taken now when it is due later', '2026-06-17T18:00', '2026-06-17T09:00'],
  ])('a dose with an event %s', (_, due, taken) => {
    const dose = { medicationEventId: 'e1', takeTime: toInstant(due) }
    const time = takenTimeOfDose(dose, '2026-06-10', new Date('2026-06-17T09:00'))
    expect(onTheClock(time)).toBe(taken)
  })

  test.each([
    ['2026-11-09', '23:30', '2026-11-09T23:30'],
    ['2026-11-10', '23:30', '2026-11-10T00:20'],
    ['2026-11-12', '00:10', '2026-11-10T00:10'],
    [shortDay, '20:00', `${shortDay}T20:00`],
    [longDay, '23:30', `${longDay}T23:30`],
  ] as const)(
    'an as-needed dose with %s selected and %s picked is taken at %s',
    (day, picked, taken) => {
      const dose = { medicationEventId: null, takeTime: toInstant(`2026-11-10T${picked}`) }
      expect(onTheClock(takenTimeOfDose(dose, day, new Date('2026-11-10T00:20')))).toBe(taken)
    },
  )
})

test('a dose in the hour that the clocks repeat is logged in that very hour', () => {
  const now = new Date('2026-11-01T01:30:42-05:00')
  const dose = { medicationEventId: null, takeTime: toInstant(now) }
  const sent = withSecondsOf(now, takenTimeOfDose(dose, '2026-11-01', now))
  expect(sent).toEqual(now)
})
