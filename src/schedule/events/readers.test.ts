import { aDose, anAppointment, aQuestionnaire, noEvents } from '@test/scheduleRecords'
import { theSchedule } from './readers'
import type { ScheduleData } from './types'

const dose = aDose('d', '2026-06-17T08:00')
const appointment = anAppointment('a', '2026-06-17T12:00')
const questionnaire = aQuestionnaire('q', '2026-06-17')

const read = (lists: Partial<Record<keyof ScheduleData, unknown[]>>) =>
  theSchedule({ ...noEvents, ...lists }, new Set())

test('what has no medicine, no date or no type costs no other event its place', () => {
  const untyped = { ...appointment, appointmentType: null }
  const orphan = { ...dose, medication: null }
  const answered = { ...questionnaire, logs: [null] }
  expect(
    read({
      medication_events: [null, orphan, { ...dose, date: 'soon' }, dose],
      appointments: [untyped],
      questionnaire_events: [answered],
      custom_questionnaire_events: [null],
    }),
  ).toMatchObject({
    medication_events: [dose],
    appointments: [{ appointmentId: 'a', appointmentType: '' }],
    questionnaire_events: [{ questionnaireUserEventId: 'q' }],
    custom_questionnaire_events: [],
  })
})

test('doses of which none can be read are no empty day', () => {
  expect(read({ medication_events: [null], appointments: [appointment] })).toBeUndefined()
})
