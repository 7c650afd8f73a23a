import { addDays, formatDate } from '@/core/time/dates'
import { toInstant } from '@/core/time/instants'
import { setPhoneZone, zonesAroundUtc } from '@test/phoneZone'
import { moveStart, moveToDay, pickedEnd } from './appointmentTimes'
import type { AppointmentTimes } from './appointmentTimes'

const times = (start: string, end: string) => ({
  startTime: toInstant(start),
  endTime: toInstant(end),
})
const onPhone = (time: string) => formatDate(time, 'YYYY-MM-DD HH:mm')
const span = ({ startTime, endTime }: AppointmentTimes) => [onPhone(startTime), onPhone(endTime)]

describe.each(zonesAroundUtc)('in $zone', ({ zone, shortDay, longDay }) => {
  setPhoneZone(zone)

  test('a later start keeps the length', () => {
    const moved = moveStart(times('2026-06-17 10:00', '2026-06-17 11:30'), '2026-06-17 10:45')
    expect(span(moved)).toEqual(['2026-06-17 10:45', '2026-06-17 12:15'])
  })

  test.each(['2026-06-20', shortDay, longDay] as const)(
    'moved to %s, a late appointment keeps its clock times and still ends the day after',
    (day) => {
      const moved = moveToDay(times('2026-06-17 23:00', '2026-06-18 00:00'), day)
      expect(span(moved)).toEqual([`${day} 23:00`, `${addDays(day, 1)} 00:00`])
    },
  )

  test.each([
    ['2026-06-18 23:30', '2026-06-17 23:30'],
    ['2026-06-18 23:00', '2026-06-17 23:00'],
    ['2026-06-17 00:45', '2026-06-18 00:45'],
    ['2026-06-18 22:59', '2026-06-18 22:59'],
  ])('after a start at 23:00, an end picked as %s is %s', (picked, end) => {
    expect(onPhone(pickedEnd(times('2026-06-17 23:00', '2026-06-18 00:00'), picked))).toBe(end)
  })

  test('opening the picker does not shorten a stay of several days', () => {
    const stay = times('2026-06-17 09:00', '2026-06-20 12:00')
    expect(pickedEnd(stay, stay.endTime)).toBe(stay.endTime)
  })
})
