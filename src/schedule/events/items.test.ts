import { toInstant } from '@/core/time/instants'
import { crashReporting } from '@/platform/crashReporting'
import { setPhoneZone, zonesAroundUtc } from '@test/phoneZone'
import { aDose, aMedication, anAppointment, answersTo, aQuestionnaire } from '@test/scheduleRecords'
import { formatMedicationEvent, formatScheduleEvents } from './items'
import { defineCurrentTimeBlockPosition, sortScheduleEventsByTimestamp } from './order'
import { generateProgress } from './progress'
import type { QuestionnaireEvent } from './types'

const constants = {
  medicationHowToTakeMethods: [
    { id: 'WITH_FOOD', value: 'With food' },
    { id: 'NOT_APPLICABLE', value: 'N/A' },
  ],
}
const warnings = jest.spyOn(crashReporting, 'captureException')
beforeEach(() => warnings.mockClear())

test.each([
  [{}, '2.5 mg', 'With food'],
  [{ howToTake: 'NOT_APPLICABLE' }, '2.5 mg', ''],
  [{ howToTake: 'UNHEARD_OF' }, '2.5 mg', ''],
  [{ howToTake: null, dosageUnit: '' }, 'No data', 'No data'],
])('a dose with %j reads "%s" and "%s"', (fields, descriptionMain, descriptionAdditional) => {
  const dose = aDose('d', '2026-06-17T08:00', { medication: aMedication(fields) })
  expect(formatMedicationEvent(dose, constants)).toMatchObject({
    title: 'Letrozole',
    descriptionMain,
    descriptionAdditional,
  })
})

test.each([
  ['DAILY', '2026-06-15T22:00'],
  ['AS_NEEDED', '2026-06-16T01:00'],
] as const)('a %s dose that was taken after midnight stands at %s', (frequency, time) => {
  const log = { date: toInstant('2026-06-16T01:00') }
  const dose = aDose('d', '2026-06-15T22:00', { medication: aMedication({ frequency }), log })
  expect(formatMedicationEvent(dose, constants).timestamp).toBe(Date.parse(time))
})

test('a dose that the backend names nowhere is reported, and keeps its place', () => {
  const items = formatScheduleEvents({
    medication_events: [
      aDose('evening', '2026-06-17T20:00'),
      aDose('nameless', '2026-06-17T08:00', { displayMedication: undefined }),
    ],
    appointments: [anAppointment('a', '2026-06-17T12:00', { appointmentType: 'BLOOD_TES' })],
    questionnaire_events: [aQuestionnaire('q', '2026-06-18', { title: 'open' })],
    constants,
  })
  expect(items.map(({ title }) => title)).toEqual([
    'evening',
    'No data',
    'app.mycare.appointments.types.BLOOD_TEST',
    'open',
  ])
  expect(warnings).toHaveBeenCalledTimes(1)
})

test.each<[string, Partial<QuestionnaireEvent>, boolean]>([
  ['all six answers', { logs: answersTo('abcdef', '2026-06-17T09:00') }, true],
  ['five answers and a stranger', { logs: answersTo('abcdez', '2026-06-17T09:00') }, false],
  ['three answers, each sent twice', { logs: answersTo('abcabc', '2026-06-17T09:00') }, false],
  [
    'an unknown type',
    { questionnaireType: 'NEW', logs: answersTo('abcdef', '2026-06-17T09:00') },
    false,
  ],
  ['100 percent as a text', { questionnaireTypeId: 't', percentComplete: '100' }, true],
  ['99.9 percent', { questionnaireTypeId: 't', percentComplete: 99.9 }, false],
])('whether a questionnaire with %s is complete', (_, fields, isCompleted) => {
  const questionnaire_events = [aQuestionnaire('q', '2026-06-17', fields)]
  expect(formatScheduleEvents({ questionnaire_events, constants })).toMatchObject([{ isCompleted }])
})

describe.each(zonesAroundUtc)('in $zone', ({ zone }) => {
  setPhoneZone(zone)

  test.each<[string, Partial<QuestionnaireEvent>, string]>([
    ['one of ours', { logs: answersTo('abcdef', '2026-06-17T23:30') }, '2026-06-17T23:30'],
    [
      'a custom one',
      { date: '2026-06-17T00:00:00.000Z', questionnaireTypeId: 't', percentComplete: 100 },
      '2026-06-17T00:00',
    ],
    [
      'a custom one that tells the day alone',
      { date: '2026-06-17', questionnaireTypeId: 't', percentComplete: 100 },
      '2026-06-17T00:00',
    ],
  ])('%s stands where the clock showed its end', (_, fields, clock) => {
    const questionnaire_events = [aQuestionnaire('q', '2026-06-17', fields)]
    const [item] = formatScheduleEvents({ questionnaire_events, constants })
    expect(item.timestamp).toBe(new Date(clock).getTime())
    expect(item.time).toBe(toInstant(clock))
  })
})

test('within one time, what is still to do comes first, each by title', () => {
  const medication_events = [
    aDose('late', '2026-06-17T08:01'),
    aDose('A', '2026-06-17T08:00', { status: 'LOGGED' }),
    aDose('b', '2026-06-17T08:00'),
    aDose('C', '2026-06-17T08:00', { status: 'SKIPPED' }),
  ]
  const stored = Object.freeze(formatScheduleEvents({ medication_events, constants }))
  expect(sortScheduleEventsByTimestamp(stored).map(({ title }) => title)).toEqual([
    'C',
    'b',
    'A',
    'late',
  ])
})

test.each([
  ['07:59:59', 0],
  ['12:00:10', 2],
  ['18:30:00', 3],
])('at %s "now" stands after %i items', (time, position) => {
  const at = (clock: string) => Date.parse(`2026-06-17T${clock}`)
  const items = ['08:00:00', '12:00:40', '18:00:00'].map((clock) => ({ timestamp: at(clock) }))
  expect(defineCurrentTimeBlockPosition(items, at(time))).toBe(position)
})

test.each([
  [{ 1: 'a', 2: 'b' }, 'EQ5D', false, '2/6'],
  [undefined, 'BN20', false, undefined],
  [undefined, 'BN20', true, '0/20'],
  [{ 1: 'a' }, 'Sleep diary', true, undefined],
])('the progress of %j in %s (forced: %s) is %s', (answers, type, force, text) => {
  expect(generateProgress(answers, type, force)).toBe(text)
})
