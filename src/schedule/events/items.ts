import { dayWrittenIn, readDate } from '@/core/time/dates'
import { startOfDay } from '@/core/time/days'
import { toInstant } from '@/core/time/instants'
import { crashReporting } from '@/platform/crashReporting'
import { questionnaireStepIndexToLogTypeIdScheme } from '@/questionnaires/standard/registry'
import { getAppointmentTitle } from '../carePlan/appointmentTypes'
import type { Appointment, EventStatus, MedicationRecord } from '../carePlan/types'
import type {
  AppointmentItem,
  Label,
  MedicationEvent,
  MedicationItem,
  QuestionnaireEvent,
  QuestionnaireItem,
  ScheduleData,
  ScheduleEvent,
} from './types'

const NO_DATA = 'No data'

type Constants = { medicationHowToTakeMethods: Label[] }

const warn = (func: string, message: string) =>
  crashReporting.captureException(new Error(message), { level: 'warning', tags: { func } })

const millisecondsOf = (time?: string) => readDate(time)?.getTime() ?? NaN

function howToTakeWords(howToTake: string, { medicationHowToTakeMethods }: Constants) {
  const words = medicationHowToTakeMethods.find(({ id }) => id === howToTake)?.value ?? ''
  return words === 'N/A' ? '' : words
}

/** Each dose repeats all cycles of its treatment, which would be half of what is stored. */
const withoutListOfCycles = ({ recurringSchedule, ...medication }: MedicationRecord) => ({
  ...medication,
  ...(recurringSchedule && { recurringSchedule: { ...recurringSchedule, cycles: [] } }),
})

/** What follows from a dose's log, or from its having none. */
export function standingOf({
  medication,
  date,
  log,
  status,
}: Pick<MedicationEvent, 'medication' | 'date' | 'log'> & { status?: EventStatus }) {
  const time = medication.frequency === 'AS_NEEDED' && log ? log.date : date
  return { time, timestamp: millisecondsOf(time), isLogged: status === 'LOGGED' }
}

export function formatMedicationEvent(
  event: MedicationEvent,
  constants: Constants,
): MedicationItem {
  if (!event.displayMedication) warn('formatMedicationEvent', 'displayMedication was empty!')
  const { name, dosage, dosageUnit, howToTake } = event.displayMedication ?? {}
  return {
    ...event,
    ...standingOf(event),
    medication: withoutListOfCycles(event.medication),
    type: 'medication',
    title: name || NO_DATA,
    descriptionMain: dosage && dosageUnit ? `${dosage} ${dosageUnit}` : NO_DATA,
    descriptionAdditional: howToTake ? howToTakeWords(howToTake, constants) : NO_DATA,
  }
}

/** A dose that is still open, once its medication was changed. */
export function followMedication(dose: MedicationItem, constants: Constants): MedicationItem {
  const { name, dosage, dosageUnit, howToTake, frequency } = dose.medication
  const displayMedication = { name, dosage, dosageUnit, howToTake, frequency }
  return formatMedicationEvent({ ...dose, displayMedication }, constants)
}

export const formatAppointmentEvent = (appointment: Appointment): AppointmentItem => ({
  ...appointment,
  type: 'appointment',
  time: appointment.startDate,
  timestamp: millisecondsOf(appointment.startDate),
  title: getAppointmentTitle(appointment.appointmentType),
  descriptionMain: 'Appointment ',
  isLogged: appointment.status === 'LOGGED',
})

export const startDayOf = ({ date }: QuestionnaireEvent) => dayWrittenIn(date)

/** The digits that the phone's clock showed, in whichever zone it was. The time may be missing. */
const completedAt = (digits: string) => toInstant(digits.slice(0, 'YYYY-MM-DDTHH:mm:ss'.length))

function completionOf(event: QuestionnaireEvent) {
  if (event.questionnaireTypeId) {
    const isCompleted = Number(event.percentComplete) === 100
    return { isCompleted, time: isCompleted ? completedAt(event.date) : undefined }
  }
  const logs = event.logs ?? []
  // A question that is answered again, after "Back", has several logs.
  const answered = new Set(logs.map(({ logType }) => logType))
  const asked = questionnaireStepIndexToLogTypeIdScheme[event.questionnaireType]
  const isCompleted = !!asked && [...asked.keys()].every((logType) => answered.has(logType))
  return { isCompleted, time: isCompleted ? completedAt(logs[0].date) : undefined }
}

function formatQuestionnaireEvent(event: QuestionnaireEvent): QuestionnaireItem {
  const { date, logs, questionnaireUserEventId, ...ownFields } = event
  const { isCompleted, time } = completionOf(event)
  const startDate = startDayOf(event)
  return {
    questionnaireEventId: questionnaireUserEventId,
    startDate,
    isCompleted,
    time,
    ...ownFields,
    type: event.type || 'questionnaire',
    timestamp: isCompleted ? millisecondsOf(time) : startOfDay(startDate).getTime(),
  }
}

/**
 * An as-needed dose is made only to be logged. One without a log remains when the log has failed,
 * and is not shown.
 */
const isDose = ({ medication, status }: MedicationEvent) =>
  medication.frequency !== 'AS_NEEDED' || status !== 'SCHEDULED'

/** The items of a schedule answer. */
export function formatScheduleEvents(
  data: Partial<ScheduleData> & { constants: Constants },
): ScheduleEvent[] {
  return [
    ...(data.medication_events ?? [])
      .filter(isDose)
      .map((dose) => formatMedicationEvent(dose, data.constants)),
    ...(data.appointments ?? []).map(formatAppointmentEvent),
    ...(data.questionnaire_events ?? []).map(formatQuestionnaireEvent),
    ...(data.custom_questionnaire_events ?? []).map(formatQuestionnaireEvent),
  ]
}
