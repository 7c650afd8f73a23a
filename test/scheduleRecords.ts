import { toInstant } from '@/core/time/instants'
import { toLogTime } from '@/core/time/logTime'
import type { Appointment, MedicationRecord } from '@/schedule/carePlan/types'
import type { MedicationEvent, QuestionnaireEvent, ScheduleData } from '@/schedule/events/types'

// Records as the backend sends them. A time without an offset is the phone's.

export const aMedication = (fields?: Partial<MedicationRecord>): MedicationRecord => ({
  medicationId: 'm1',
  name: 'Letrozole',
  externalId: '386911004',
  dosage: '2.5',
  dosageUnit: 'mg',
  howToTake: 'WITH_FOOD',
  frequency: 'DAILY',
  notes: '',
  startDate: '2026-06-01',
  endDate: null,
  schedule: { days: [], times: ['08:00:00'] },
  timezone: 'America/New_York',
  dateCreated: '2026-06-01T07:00:00.000Z',
  dateDeleted: null,
  ...fields,
})

/** A dose whose medication bears the dose's id as its name. */
export function aDose(id: string, due: string, fields?: Partial<MedicationEvent>): MedicationEvent {
  const medication = fields?.medication ?? aMedication({ name: id })
  return {
    medicationEventId: id,
    medicationId: medication.medicationId,
    date: toInstant(due),
    status: 'SCHEDULED',
    medication,
    displayMedication: medication,
    ...fields,
  }
}

export const anAppointment = (
  id: string,
  start: string,
  fields?: Partial<Appointment>,
): Appointment => ({
  appointmentId: id,
  appointmentType: 'SCAN',
  startDate: toInstant(start),
  status: 'SCHEDULED',
  ...fields,
})

export const aQuestionnaire = (
  id: string,
  startDay: string,
  fields?: Partial<QuestionnaireEvent>,
): QuestionnaireEvent => ({
  questionnaireUserEventId: id,
  date: `${startDay}T23:30:00Z`,
  questionnaireType: 'EQ5D',
  responseWindow: 3,
  logs: [],
  ...fields,
})

export const noEvents: ScheduleData = {
  appointments: [],
  medication_events: [],
  questionnaire_events: [],
  custom_questionnaire_events: [],
}

const logTypes: Record<string, string> = {
  a: 'MOBILITY',
  b: 'SELF_CARE',
  c: 'USUAL_ACTIVITIES',
  d: 'PAIN_DISCOMFORT',
  e: 'ANXIETY_DEPRESSION',
  f: 'HEALTH_TODAY',
}

/** One answer for each letter: "a" to "f" are the questions of EQ-5D, and any other is of none. */
export const answersTo = (questions: string, time: string) =>
  [...questions].map((letter) => ({
    logType: logTypes[letter] ?? letter,
    data: { value: 1 },
    date: toLogTime(time),
  }))
