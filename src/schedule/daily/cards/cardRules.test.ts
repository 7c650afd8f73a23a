import { aDose } from '@test/scheduleRecords'
import { formatMedicationEvent } from '../../events/items'
import type { MedicationEvent } from '../../events/types'
import { cardStateOf, timesOnPhone, timesWhereLogged, timingOf } from './cardState'
import { questionnaireStanding } from './questionnaireStanding'

const anItem = (fields?: Partial<MedicationEvent>) =>
  formatMedicationEvent(aDose('e1', '2026-06-17T09:00+01:00', fields), {
    medicationHowToTakeMethods: [],
  })

test.each([
  ['today', '08:00:00.000', 'ahead'],
  ['today', '08:00:00.001', 'overdue'],
  ['today', '09:59:59.999', 'overdue'],
  ['today', '10:00:00.000', 'missed'],
  ['past', '08:10:00.000', 'missed'],
] as const)('on a day of kind %s a dose of 08:00 is at %s %s', (dayKind, time, timing) => {
  const at = (clock: string) => Date.parse(`2026-06-17T${clock}`)
  expect(timingOf(at('08:00'), dayKind, at(time))).toBe(timing)
})

test.each([
  ['LOGGED', true, 'logging'],
  ['LOGGED', false, 'taken'],
  ['SKIPPED', false, 'skipped'],
  ['SCHEDULED', false, 'missed'],
] as const)('a %s dose long past its time, in flight %s, is %s', (status, inFlight, state) => {
  expect(cardStateOf(anItem({ status }), 'missed', inFlight)).toBe(state)
})

test.each([
  ['Europe/London', { due: '09:00 BST', logged: '09:05' }],
  [null, { due: '04:00 EDT', logged: '04:05' }],
])('a dose logged in %s, seen in New York on either clock', (timezone, times) => {
  const item = anItem({ status: 'LOGGED', log: { date: '2026-06-17T08:05:00Z', timezone } })
  expect(timesOnPhone(item)).toEqual({ due: '04:00', logged: '04:05' })
  expect(timesWhereLogged(item, 'America/New_York')).toEqual(times)
})

test.each([
  ['2026-03-03', '2026-03-03', { isActive: true }],
  ['2026-03-03', '2026-03-01', { isActive: true }],
  ['2026-03-05', '2026-03-05', { isActive: true, warning: 'overdue', count: 2 }],
  ['2026-03-09', '2026-03-09', { isActive: true, warning: 'dueToday' }],
  ['2026-03-03', '2026-03-10', { isActive: false, warning: 'notCompleted' }],
] as const)(
  'a week-long questionnaire from 3 March, on the list of %s seen on %s',
  (day, today, standing) => {
    const open = { startDate: '2026-03-03', responseWindow: 7, isCompleted: false } as const
    expect(questionnaireStanding(open, day, today)).toEqual(standing)
    expect(questionnaireStanding({ ...open, isCompleted: true }, day, today)).toEqual({
      isActive: true,
    })
  },
)
