import isAlike from 'fast-deep-equal'

import type { formatMedicationData } from './formatMedicationData'
import type { formatAddAppointmentData } from './requests'
import type { Appointment, MedicationRecord } from './types'

type SentMedication = ReturnType<typeof formatMedicationData>
type SentAppointment = ReturnType<typeof formatAddAppointmentData>

const inOrder = (values: string[]) => [...new Set(values)].sort()

/** What a medication is known by, as it is sent and as it comes back. */
function traitsOf(medication: SentMedication | MedicationRecord) {
  const { name, dosage, dosageUnit, frequency, startDate, schedule } = medication
  const { days = [], times = [], months } = schedule ?? {}
  return {
    name,
    dosage: Number(dosage),
    dosageUnit,
    frequency,
    startDate,
    months,
    days: inOrder(days.map(String)),
    times: inOrder(times.map((time) => time.slice(0, 'HH:mm'.length))),
  }
}

export const isMedicationOf = (sent: SentMedication, record: MedicationRecord) =>
  isAlike(traitsOf(sent), traitsOf(record))

const occasionOf = (appointment: SentAppointment | Appointment) => [
  appointment.appointmentType,
  appointment.appointmentTypeCustom || '',
  Date.parse(appointment.startDate ?? ''),
]

/** Two of one kind cannot begin at the same time. */
export const isSameAppointment = (one: SentAppointment, other: SentAppointment | Appointment) =>
  isAlike(occasionOf(one), occasionOf(other))
