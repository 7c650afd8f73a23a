import type { InferType } from 'yup'

import { toInstant } from '@/core/time/instants'
import { usualEnd } from './appointmentTimes'
import type { appointmentValidationSchema } from './appointmentValidationSchema'

export type AppointmentFormValues = InferType<typeof appointmentValidationSchema>

type Stored = { [Field in keyof AppointmentFormValues]?: AppointmentFormValues[Field] | null }

/** The backend leaves out what is empty, which would make the form invalid without a word. */
export const toFormValues = (stored: Stored): AppointmentFormValues => ({
  appointmentType: stored.appointmentType ?? '',
  appointmentTypeCustom: stored.appointmentTypeCustom ?? '',
  date: stored.date ?? '',
  startTime: stored.startTime ?? '',
  endTime: stored.endTime || (stored.startTime ? toInstant(usualEnd(stored.startTime)) : ''),
  appointmentQuestions: stored.appointmentQuestions ?? [],
  contact: stored.contact ?? '',
  location: stored.location ?? '',
  notes: stored.notes ?? '',
})
