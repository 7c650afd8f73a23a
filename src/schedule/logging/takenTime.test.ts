import { formatDate } from '@/core/time/dates'
import { toInstant } from '@/core/time/instants'
import { setPhoneZone, zonesAroundUtc } from '@test/phoneZone'
import { takenTimeOfDose, takenTimeOfGroup, withSecondsOf } from './takenTime'

const onTheClock = (time: Date) => formatDate(time, 'YYYY-MM-DDTHH:mm')

describe.each(zonesAroundUtc)('in $zone', ({ zone, shortDay, longDay }) => {
  setPhoneZone(zone)

  test.each([
    ['keeps its day while another is browsed', '2026-06-17T08:00', '2026-06-17T08:00'],
    ['is taken now when it is due later', '2026-06-17T18:00', '2026-06-17T09:00'],
    ['keeps the last minute of yesterday', '2026-06-16T23:59', '2026-06-16T23:59'],
    ['keeps the first minute of today', '2026-06-17T00:00', '2026-06-17T00:00'],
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

  test.each([
    ['an open group is taken on its due day', false, '2026-06-15T00:20'],
    ['a taken group keeps the day of its log', true, '2026-06-17T00:20'],
  ])('%s', (_, isMedicationGroupLogged, taken) => {
    const now = new Date('2026-06-17T00:20')
    const times = { date: toInstant('2026-06-15T23:00'), takeTime: toInstant(now) }
    expect(onTheClock(takenTimeOfGroup({ ...times, isMedicationGroupLogged }, now))).toBe(taken)
  })
})

test('a dose in the hour that the clocks repeat is logged in that very hour', () => {
  const now = new Date('2026-11-01T01:30:42-05:00')
  const dose = { medicationEventId: null, takeTime: toInstant(now) }
  const sent = withSecondsOf(now, takenTimeOfDose(dose, '2026-11-01', now))
  expect(sent).toEqual(now)
})
