import type { RecordChange } from '@/core/requests/recordChangeEffects'
import { toOffsetTime } from '@/core/time/instants'
import { withNewer } from '@/ui/form/useNewerValues'
import type { Renewal } from '@/ui/form/useNewerValues'
import { allAppointmentsWindow } from '../carePlan/appointmentWindows'
import { formDataOf } from '../carePlan/formDataOf'
import { editAppointmentRequest, getAllAppointmentsRequest } from '../carePlan/requests'
import type { Appointment } from '../carePlan/types'
import { appointmentValidationSchema } from './appointmentValidationSchema'
import { toFormValues } from './formValues'
import type { AppointmentFormValues } from './formValues'

export const withNewerAppointment = (
  typed: AppointmentFormValues,
  renewal: Renewal<AppointmentFormValues>,
) => withNewer(typed, renewal, [['date', 'startTime', 'endTime']])

export const asSent = (values: AppointmentFormValues) => ({
  ...values,
  startTime: toOffsetTime(values.startTime),
  endTime: toOffsetTime(values.endTime),
})

/** Saves what the user has changed, on the newest version of the appointment. */
export const appointmentChange = (
  appointmentId: string,
  opened: AppointmentFormValues,
  typed: AppointmentFormValues,
): RecordChange => ({
  fetch: getAllAppointmentsRequest({ ...allAppointmentsWindow(Date.now()), isWaitedFor: true }),
  save(appointments: Appointment[]) {
    const appointment = appointments.find((one) => one.appointmentId === appointmentId)
    const newer = appointment ? toFormValues(formDataOf(appointment)) : opened
    const values = withNewerAppointment(typed, { opened, newer })
    if (!appointmentValidationSchema.isValidSync(values)) return undefined
    return editAppointmentRequest({ ...asSent(values), appointmentId })
  },
})
