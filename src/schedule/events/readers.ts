import {
  asGiven,
  date,
  figure,
  listOf,
  number,
  or,
  orEmpty,
  record,
  text,
  word,
} from '@/core/reading/readers'
import { answerData } from '@/questionnaires/readers'
import type { Frequency } from '../carePlan/frequencies'
import { aMedication, anAppointment } from '../carePlan/readers'
import type { EventStatus } from '../carePlan/types'
import type { DoseLog, MedicationEvent, QuestionnaireEvent, ScheduleData } from './types'

type ShownDose = NonNullable<MedicationEvent['displayMedication']>
type AnswerLog = NonNullable<QuestionnaireEvent['logs']>[number]

const aDoseLog = record<DoseLog>(
  { date },
  { timezone: text, notes: text, skipReasonType: text, skipReasonNotes: text },
)

const aShownDose = record<ShownDose>({
  name: orEmpty(text),
  dosage: orEmpty(text),
  dosageUnit: orEmpty(text),
  howToTake: or(text, null),
  frequency: orEmpty<Frequency>(text),
})

export const aDose = record<MedicationEvent>(
  {
    medicationEventId: word,
    medicationId: orEmpty(text),
    date,
    status: orEmpty<EventStatus>(text),
    medication: aMedication,
  },
  { log: aDoseLog, displayMedication: aShownDose },
)

const anAnswerLog = record<AnswerLog>({
  logType: word,
  data: answerData,
  date,
})

export const aQuestionnaire = record<QuestionnaireEvent>(
  {
    questionnaireUserEventId: word,
    date,
    questionnaireType: orEmpty(text),
    responseWindow: or(number, 1),
  },
  {
    logs: listOf(anAnswerLog),
    questionnaireTypeId: text,
    percentComplete: figure,
    answers: asGiven,
    dateConsentRevoked: date,
    projectUuid: text,
    projectName: text,
    projectDescription: text,
    projectImageUrl: text,
    description: text,
    day: number,
    status: text,
    type: text,
    title: text,
  },
)

/**
 * Whoever sees no dose believes that none is due: doses of which none can be read are a failure. Of
 * the other events none keeps the doses from the user.
 */
export const theSchedule = record<ScheduleData>({
  medication_events: listOf(aDose),
  appointments: or(listOf(anAppointment), []),
  questionnaire_events: or(listOf(aQuestionnaire), []),
  custom_questionnaire_events: or(listOf(aQuestionnaire), []),
})
