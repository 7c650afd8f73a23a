import type { AppointmentItem, MedicationItem, QuestionnaireItem, ScheduleEvent } from './types'

export const isQuestionnaireItem = (item: ScheduleEvent): item is QuestionnaireItem =>
  'questionnaireEventId' in item

export const isMedicationItem = (item: ScheduleEvent): item is MedicationItem =>
  item.type === 'medication' && !isQuestionnaireItem(item)

export const isAppointmentItem = (item: ScheduleEvent): item is AppointmentItem =>
  item.type === 'appointment' && !isQuestionnaireItem(item)

/** A dose and an appointment may have the same id. */
export function keyOf(item: ScheduleEvent) {
  if (isQuestionnaireItem(item)) return `questionnaire-${item.questionnaireEventId}`
  return isMedicationItem(item)
    ? `medication-${item.medicationEventId}`
    : `appointment-${item.appointmentId}`
}

/** Neither taken nor skipped. */
export const isOpenDose = ({ isLogged, status }: MedicationItem) =>
  !isLogged && status !== 'SKIPPED'

/** Whether the item's log is on its way to the backend. */
export function getIsItemBeingLogged(item: ScheduleEvent, idsInFlight: readonly string[] = []) {
  if (isMedicationItem(item)) return idsInFlight.includes(item.medicationEventId)
  return isAppointmentItem(item) && idsInFlight.includes(item.appointmentId)
}
