import type { FastifyInstance, FastifyRequest } from 'fastify'

import type { AnswerTo } from '@/core/requests/defineRequest'
import type { getAllAppointmentsRequest } from '@/schedule/carePlan/requests'
import type { Appointment } from '@/schedule/carePlan/types'
import { demand, found } from '@backend/core/refusal'
import type { OfOne } from '@backend/core/routeTypes'
import type { State } from '@backend/core/state'
import { appointmentsWithin, patientOf } from './carePlan'
import { demandLog, newId, readInstant } from './rules'

type Change = { Body: Partial<Appointment> }

const blank = {
  appointmentType: '',
  appointmentTypeCustom: '',
  startDate: '',
  contact: '',
  location: '',
  notes: '',
  appointmentQuestions: [],
  status: 'SCHEDULED',
} satisfies Partial<Appointment>

function checked(appointment: Appointment) {
  const startDate = readInstant(appointment.startDate)
  const endDate = readInstant(appointment.endDate)
  demand(appointment.appointmentType, 'a type')
  demand(startDate <= endDate, 'an end that is not before the start')
  return { ...appointment, startDate, endDate }
}

export function addAppointmentRoutes(server: FastifyInstance, state: State) {
  const one = '/api/v1/appointments/:id'

  const appointmentOf = (request: FastifyRequest<OfOne>) =>
    found(
      patientOf(state, request).plan.appointments.find(
        ({ appointmentId }) => appointmentId === request.params.id,
      ),
      'appointment',
    )

  server.get<{ Querystring: { startDate: string; endDate: string } }>(
    '/api/v1/current/appointments',
    async (request) => {
      const [from, to] = [request.query.startDate, request.query.endDate].map((end) =>
        Date.parse(readInstant(end)),
      )
      return appointmentsWithin(state, patientOf(state, request).account, {
        from,
        to,
      }) satisfies AnswerTo<typeof getAllAppointmentsRequest>
    },
  )

  server.post<Change>('/api/v1/appointments', async (request) => {
    const { plan } = patientOf(state, request)
    const appointment = checked({
      ...blank,
      ...request.body,
      appointmentId: newId(plan, 'appointment'),
    })
    plan.appointments.push(appointment)
    return appointment
  })

  server.get<OfOne>(one, async (request) => appointmentOf(request))

  server.patch<OfOne & Change>(one, async (request) => {
    const appointment = appointmentOf(request)
    return Object.assign(appointment, checked({ ...appointment, ...request.body }))
  })

  server.delete<OfOne>(one, async (request) => {
    const { appointments } = patientOf(state, request).plan
    appointments.splice(appointments.indexOf(appointmentOf(request)), 1)
    return { ok: true }
  })

  server.post<OfOne & { Body: { date: string; notes?: string } }>(`${one}/log`, async (request) => {
    const appointment = appointmentOf(request)
    const { date, notes } = request.body
    demandLog(appointment, false)
    return Object.assign(appointment, {
      status: 'LOGGED',
      log: { date: readInstant(date) },
      notes: notes ?? appointment.notes,
    })
  })

  server.delete<OfOne>(`${one}/log`, async (request) => {
    const appointment = appointmentOf(request)
    demandLog(appointment, true)
    return Object.assign(appointment, { status: 'SCHEDULED', log: undefined })
  })
}
