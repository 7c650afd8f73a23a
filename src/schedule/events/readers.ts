import {
  asGiven,
  boolean,
  both,
  date,
  either,
  figure,
  listOf,
  number,
  oneOf,
  or,
  orEmpty,
  orNone,
  record,
  text,
  word,
} from '@/core/reading/readers'
import type { Reader } from '@/core/reading/readers'
import { answerData } from '@/questionnaires/readers'
import type { Frequency } from '../carePlan/frequencies'
import { aMedication, anAppointment } from '../carePlan/readers'
import type { Appointment, EventStatus } from '../carePlan/types'
import type {
  AppointmentItem,
  DoseLog,
  MedicationEvent,
  MedicationItem,
  QuestionnaireEvent,
  QuestionnaireItem,
  ScheduleData,
  ScheduleEvent,
} from './types'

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
 * An empty list of doses would say that none is due, so an answer of which no dose can be read is a
 * failure. Events of the other kinds may be missing.
 */
export const theSchedule = record<ScheduleData>({
  medication_events: listOf(aDose),
  appointments: orNone(anAppointment),
  questionnaire_events: orNone(aQuestionnaire),
  custom_questionnaire_events: orNone(aQuestionnaire),
})

type OwnFields<Item, Event> = Pick<Item, Exclude<keyof Item, keyof Event> | ('type' & keyof Item)>

const described = {
  timestamp: number,
  time: date,
  title: orEmpty(text),
  descriptionMain: orEmpty(text),
  isLogged: or(boolean, false),
}

export const aDoseItem = both(
  aDose,
  record<OwnFields<MedicationItem, MedicationEvent>>({
    ...described,
    type: oneOf('medication'),
    descriptionAdditional: orEmpty(text),
  }),
)

const anAppointmentItem = both(
  anAppointment,
  record<OwnFields<AppointmentItem, Appointment>>({ ...described, type: oneOf('appointment') }),
)

type QuestionnaireNeeds = Pick<
  QuestionnaireItem,
  | 'questionnaireEventId'
  | 'questionnaireType'
  | 'responseWindow'
  | 'startDate'
  | 'timestamp'
  | 'type'
  | 'isCompleted'
>

const aQuestionnaireItem = both(
  aQuestionnaire.part,
  record<QuestionnaireNeeds & Pick<QuestionnaireItem, 'time'>>(
    {
      questionnaireEventId: word,
      questionnaireType: orEmpty(text),
      responseWindow: or(number, 1),
      startDate: date,
      timestamp: number,
      type: word,
      isCompleted: or(boolean, false),
    },
    { time: date },
  ),
)

/** An event as the schedule keeps it. */
export const aScheduleItem: Reader<ScheduleEvent> = either(
  aDoseItem,
  either(anAppointmentItem, aQuestionnaireItem),
)
