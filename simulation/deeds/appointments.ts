import { constantFrom, nat } from 'fast-check'

import { HOUR, MINUTE } from '@/core/time/durations'
import { minuteOf, toInstant, toOffsetTime } from '@/core/time/instants'
import { deleteAppointmentRequest, submitAddAppointmentRequest } from '@/schedule/carePlan/requests'
import { getAllAppointments } from '@/schedule/carePlan/selectors'
import type { Patient } from '../patient'
import { deed } from './deed'

async function addsAppointment(patient: Patient, hours: number) {
  const start = minuteOf(Date.now() + hours * HOUR) * MINUTE
  const place = { contact: '', location: 'Ward 3', appointmentTypeCustom: '' }
  await patient.fillsIn((isCorrected) => {
    const fields = { ...place, appointmentType: 'SCAN', notes: isCorrected ? 'Fast' : '' }
    return patient.saves(
      [{ says: { ...fields, startDate: toInstant(start) } }],
      submitAddAppointmentRequest,
      submitAddAppointmentRequest({
        ...fields,
        startTime: toOffsetTime(start),
        endTime: toOffsetTime(start + HOUR),
        appointmentQuestions: [],
      }),
    )
  })
}

async function deletesAppointment(patient: Patient, index: number) {
  const appointments = getAllAppointments(patient.phone.state)
  if (!appointments.length) return
  const { appointmentId } = appointments[index % appointments.length]
  await patient.saves(
    [{ key: `appointment ${appointmentId}` }],
    deleteAppointmentRequest,
    deleteAppointmentRequest({ appointmentId }),
  )
}

export const appointments = {
  addsAppointment: deed(constantFrom(3, 30), addsAppointment),
  deletesAppointment: deed(nat(2), deletesAppointment),
}
