import { toInstant } from '@/core/time/instants'
import type { formatMedicationData } from './formatMedicationData'
import type { formatAddAppointmentData } from './requests'

type SentMedication = ReturnType<typeof formatMedicationData>
type SentAppointment = ReturnType<typeof formatAddAppointmentData>

const inOrder = (times: string[]) => [...new Set(times)].sort()

/** How a medication that was just sent looks in the list of medications. */
export function medicationInList({
  snomedId,
  schedule,
  logged,
  loggedToday,
  ...sent
}: SentMedication) {
  const times = inOrder(schedule?.times ?? []).map((time) => `${time}:00`)
  return { ...sent, externalId: snomedId, schedule: schedule && { ...schedule, times } }
}

/** How an appointment that was just sent looks in the list of appointments. */
export const appointmentInList = ({ startDate, endDate, ...sent }: SentAppointment) => ({
  ...sent,
  startDate: startDate && toInstant(startDate),
  endDate: endDate && toInstant(endDate),
})
