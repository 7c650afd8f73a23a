import { formatCalendarDate } from '@/core/time/dates'
import { toInstant } from '@/core/time/instants'
import { setPhoneZone, zonesAroundUtc } from '@test/phoneZone'
import { aDose, aMedication, anAppointment, aQuestionnaire } from '@test/scheduleRecords'
import { filterScheduleEvents } from '../events/dayFilter'
import { formatScheduleEvents } from '../events/items'
import { sortScheduleEventsByTimestamp } from '../events/order'
import type { ScheduleData } from '../events/types'
import { dayKindOf } from './dayKind'
import { cardRows, endsCard, rowsOfDay } from './rows'

function rowsOf(data: Partial<ScheduleData>, now: string, day = formatCalendarDate(now)) {
  const events = formatScheduleEvents({ ...data, constants: { medicationHowToTakeMethods: [] } })
  const { filteredData, currentQuestionnaires } = filterScheduleEvents(events, day, new Date(now))
  const cards = cardRows(sortScheduleEventsByTimestamp(filteredData))
  return rowsOfDay(cards, currentQuestionnaires, dayKindOf(day, now), Date.parse(now)).flatMap(
    (row) => {
      if (row.kind !== 'dose') return [row.key]
      return endsCard(row) ? [row.group.map(({ title }) => title).join('+')] : []
    },
  )
}

test('scheduled doses of one minute share a card when they stand alike', () => {
  const eight = '2026-06-16T08:00'
  const medication_events = [
    aDose('A', eight),
    aDose('B', eight, { status: 'SKIPPED' }),
    aDose('C', eight),
    aDose('D', eight, {
      medication: aMedication({ name: 'D', frequency: 'AS_NEEDED' }),
      status: 'LOGGED',
    }),
    aDose('E', eight, { status: 'LOGGED' }),
    aDose('F', eight, { status: 'LOGGED' }),
    aDose('G', '2026-06-16T08:01'),
  ]
  const data = { medication_events, appointments: [anAppointment('A', eight)] }
  expect(rowsOf(data, '2026-06-17T10:00', '2026-06-16')).toEqual([
    'A+C',
    'B',
    'appointment-A',
    'D',
    'E+F',
    'G',
  ])
})

test('doses in the two hours that bear one name keep their own cards', () => {
  const medication_events = ['-04:00', '-05:00'].map((offset, index) =>
    aDose(`dose${index}`, toInstant(`2026-11-01T01:30${offset}`)),
  )
  expect(rowsOf({ medication_events }, '2026-11-02T10:00', '2026-11-01')).toEqual([
    'dose0',
    'dose1',
  ])
})

describe.each(zonesAroundUtc)('in $zone', ({ zone, shortDay, longDay }) => {
  setPhoneZone(zone)

  describe.each([shortDay, longDay])('on %s', (day) => {
    const data = () => ({
      medication_events: [aDose('nine', `${day}T09:00`), aDose('noon', `${day}T12:00`)],
      questionnaire_events: [aQuestionnaire('q', day)],
    })
    const present = ['currentTimeBlock', 'questionnaire-q']

    test.each([
      ['00:00', [...present, 'nine', 'noon']],
      ['11:59:59', ['nine', ...present, 'noon']],
      ['12:00', ['nine', 'noon', ...present]],
      ['23:59:59', ['nine', 'noon', ...present]],
    ])('at %s the open questionnaires follow the present moment', (time, rows) => {
      expect(rowsOf(data(), `${day}T${time}`)).toEqual(rows)
    })

    test('seen ahead, a questionnaire follows what is due at nine', () => {
      expect(rowsOf(data(), '2026-01-01T23:59', day)).toEqual(['nine', 'questionnaire-q', 'noon'])
    })

    test('seen later, an unanswered questionnaire ends the day', () => {
      expect(rowsOf(data(), '2026-12-01T00:00', day)).toEqual(['nine', 'noon', 'questionnaire-q'])
    })
  })
})
