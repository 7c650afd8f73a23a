import type { Appointment, AppointmentFormData } from './types'

/** What the form of an appointment starts with. */
export const formDataOf = (appointment: Appointment): AppointmentFormData => ({
  ...appointment,
  date: appointment.startDate,
  startTime: appointment.startDate,
  endTime: appointment.endDate ?? '',
})
