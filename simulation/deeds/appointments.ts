import { boolean, constantFrom, nat, tuple } from 'fast-check'

import { endOfDeletion } from '@/core/requests/endOfDeletion'
import { changeConfirmed } from '@/core/requests/recordChangeEffects'
import { HOUR, MINUTE } from '@/core/time/durations'
import { minuteOf, toInstant, toOffsetTime } from '@/core/time/instants'
import { appointmentChange } from '@/schedule/appointments/appointmentChange'
import { toFormValues } from '@/schedule/appointments/formValues'
import { formDataOf } from '@/schedule/carePlan/formDataOf'
import {
  deleteAppointmentRequest,
  editAppointmentRequest,
  submitAddAppointmentRequest,
} from '@/schedule/carePlan/requests'
import { getAllAppointments } from '@/schedule/carePlan/selectors'
import type { Appointment } from '@/schedule/carePlan/types'
import { logAppointmentRequest, unlogAppointmentRequest } from '@/schedule/events/requests'
import type { Patient } from '../patient'
import { deed } from './deed'

async function addsAppointment(patient: Patient, hours: number) {
  const start = minuteOf(Date.now() + hours * HOUR) * MINUTE
  const place = { contact: '', location: 'Ward 3', appointmentTypeCustom: '' }
  await patient.fillsIn((isCorrected) => {
    const fields = { ...place, appointmentType: 'SCAN', notes: isCorrected ? 'Fast' : '' }
    return patient.saves(
      [{ says: { ...fields, startDate: toInstant(start) } }],
      submitAddAppointmentRequest.succeeded,
      submitAddAppointmentRequest({
        ...fields,
        startTime: toOffsetTime(start),
        endTime: toOffsetTime(start + HOUR),
        appointmentQuestions: [],
      }),
    )
  })
}

const onListedAppointment = (
  happens: (patient: Patient, appointment: Appointment, isLeftOpen: boolean) => Promise<unknown>,
) =>
  deed(tuple(nat(2), boolean()), async (patient, [index, isLeftOpen]) => {
    const appointments = getAllAppointments(patient.phone.state)
    if (appointments.length)
      await happens(patient, appointments[index % appointments.length], isLeftOpen)
  })

async function changesAppointment(patient: Patient, appointment: Appointment, isLeftOpen: boolean) {
  const { appointmentId } = appointment
  let opened = toFormValues(formDataOf(appointment))
  await patient.fillsIn(async (isCorrected) => {
    const newer = getAllAppointments(patient.phone.state).find(
      (one) => one.appointmentId === appointmentId,
    )
    if (newer) opened = toFormValues(formDataOf(newer))
    const says = { location: isCorrected ? 'Ward 5' : 'Ward 4' }
    if (opened.location === says.location) return false
    return patient.saves(
      [{ key: `appointment ${appointmentId}`, says }],
      editAppointmentRequest.succeeded,
      changeConfirmed(appointmentChange(appointmentId, opened, { ...opened, ...says })),
    )
  }, isLeftOpen)
}

async function attends(patient: Patient, appointment: Appointment) {
  const { appointmentId, appointmentType, startDate: date, status } = appointment
  const key = `appointment ${appointmentId}`
  if (status === 'LOGGED')
    await patient.saves(
      [{ key, says: { status: 'SCHEDULED', log: undefined } }],
      unlogAppointmentRequest.succeeded,
      unlogAppointmentRequest({ appointmentId }),
    )
  else
    await patient.saves(
      [{ key, says: { status: 'LOGGED', log: { date } } }],
      logAppointmentRequest.succeeded,
      logAppointmentRequest({ appointmentId, appointmentType, date }),
    )
}

async function deletesAppointment(patient: Patient, { appointmentId }: Appointment) {
  await patient.saves(
    [{ key: `appointment ${appointmentId}` }],
    endOfDeletion(deleteAppointmentRequest),
    deleteAppointmentRequest({ appointmentId }),
  )
}

export const appointments = {
  addsAppointment: deed(constantFrom(3, 30), addsAppointment),
  changesAppointment: onListedAppointment(changesAppointment),
  /** Logs the appointment as attended, or takes that back. */
  attends: onListedAppointment(attends),
  deletesAppointment: onListedAppointment(deletesAppointment),
}
