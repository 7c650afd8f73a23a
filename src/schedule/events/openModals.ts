import isAlike from 'fast-deep-equal'

import { formatCalendarDate, formatDate } from '@/core/time/dates'
import type { Instant } from '@/core/time/instants'
import type { WithMyCare } from '../types'
import { standingOf } from './items'
import { isAppointmentItem, isMedicationItem } from './kinds'
import { getScheduleEvents } from './selectors'
import { strengthOf } from './strength'
import type { AppointmentItem, LogMedicationRecord, MedicationItem } from './types'

type DoseInModal = MedicationItem | (LogMedicationRecord & Pick<MedicationItem, 'medication'>)

const minuteText = (time?: Instant) => time && formatDate(time, 'YYYY-MM-DD HH:mm')

function saidOfDose(dose: DoseInModal) {
  const { dosage, dosageUnit } = strengthOf(dose)
  return [dose.status, minuteText(dose.date), minuteText(dose.log?.date), dosage, dosageUnit]
}

const saidOfAppointment = ({ status, startDate, location }: AppointmentItem) => [
  status,
  minuteText(startDate),
  location || '',
]

/**
 * Whether the schedule still agrees with a modal. It can say nothing of an item that has no event
 * yet, or whose day was not fetched, nor while a log is being sent: the modal already shows what
 * will be.
 */
function isStillSo({ myCare }: WithMyCare, id: string | null, time: Instant, isAsKnown?: boolean) {
  if (!id || myCare.eventsBeingLogged.includes(id)) return true
  return isAsKnown ?? !myCare.scheduleRuns.shown[formatCalendarDate(time)]
}

/** Whether the schedule says of a dose what the modal says that was opened on it. */
export function isDoseAsInModal(state: WithMyCare, dose: DoseInModal) {
  const known = getScheduleEvents(state)
    .filter(isMedicationItem)
    .find(({ medicationEventId }) => medicationEventId === dose.medicationEventId)
  const isAsKnown = known && isAlike(saidOfDose(known), saidOfDose(dose))
  return isStillSo(state, dose.medicationEventId, standingOf(dose).time, isAsKnown)
}

export function isAppointmentAsInModal(state: WithMyCare, appointment: AppointmentItem) {
  const known = getScheduleEvents(state)
    .filter(isAppointmentItem)
    .find(({ appointmentId }) => appointmentId === appointment.appointmentId)
  const isAsKnown = known && isAlike(saidOfAppointment(known), saidOfAppointment(appointment))
  return isStillSo(state, appointment.appointmentId, appointment.startDate, isAsKnown)
}
