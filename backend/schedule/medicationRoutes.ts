/*
 * Registers the routes through which medications are listed, added, edited, deleted and have their
 * cycles moved. The patient routes first find the plan and today's date for the request, then
 * leave checks and changes to the medication functions, which alter the plan in place. The control
 * route instead takes the account from its path.
 */
import type { FastifyInstance } from 'fastify'

import type { AnswerTo } from '@/core/requests/defineRequest'
import type { CalendarDate } from '@/core/time/dates'
import { toInstant } from '@/core/time/instants'
import { momentIn } from '@/core/time/zones'
import type { addMedicationRequest, getAllMedicationsRequest } from '@/schedule/carePlan/requests'
import type { getMedicationHowToTakeMethodsRequest } from '@/schedule/events/requests'
import { isDay } from '@backend/core/days'
import { demand } from '@backend/core/refusal'
import type { Body, OfAccount, OfOne } from '@backend/core/routeTypes'
import { namedAccount, now, todayOf } from '@backend/core/state'
import type { State } from '@backend/core/state'
import { carePlanOf, patientOf } from './carePlan'
import { moveCycle } from './cycles'
import { howToTake } from './labels'
import {
  addMedication,
  editMedication,
  findMedication,
  markedRecordsOf,
  medicationsInUse,
  recordOf,
} from './medications'
import type { MedicationBody } from './medications'

type CycleMove = { Params: { id: string; cycleId: string }; Body: { startDate: CalendarDate } }

export function addMedicationRoutes(server: FastifyInstance, state: State) {
  server.get(
    '/api/v1/medications/how-to-take',
    async () => ({ howToTake }) satisfies AnswerTo<typeof getMedicationHowToTakeMethodsRequest>,
  )

  server.get('/api/v1/current/medications', async (request) => {
    const { plan, today } = patientOf(state, request)
    // The mark is added only in this list; the answers to adding and editing go without it.
    return markedRecordsOf(plan, medicationsInUse(plan), today) satisfies AnswerTo<
      typeof getAllMedicationsRequest
    >
  })

  server.post<Body<MedicationBody>>('/api/v1/medications', async (request) => {
    const { plan, today } = patientOf(state, request)
    // The time comes from the state, since a server can be started at a set moment.
    const medication = addMedication(plan, request.body, now(state))
    return recordOf(medication, today) satisfies AnswerTo<typeof addMedicationRequest>
  })

  server.patch<OfOne & Body<MedicationBody>>('/api/v1/medications/:id', async (request) => {
    const { plan, today } = patientOf(state, request)
    const medication = findMedication(plan, request.params.id)
    // The edit changes the medication in the plan itself and returns that same object, so the
    // answer already shows the new values.
    return recordOf(editMedication(plan, medication, request.body, today), today)
  })

  server.delete<OfOne>('/api/v1/medications/:id', async (request) => {
    const { plan } = patientOf(state, request)
    // Deletion only sets a date. The medication stays in the plan, and its stored doses stay with
    // it, but findMedication no longer finds it, so a second deletion has nothing to act on.
    findMedication(plan, request.params.id).dateDeleted = toInstant(now(state))
    return { ok: true }
  })

  server.patch<CycleMove>('/api/v1/medications/:id/cycles/:cycleId', async (request) => {
    const { plan, today } = patientOf(state, request)
    const { params, body } = request
    // The declared body type is not checked at run time, so the day is tested before it can get
    // into the cycles.
    demand(isDay(body.startDate), 'a day')
    moveCycle(findMedication(plan, params.id), params.cycleId, body.startDate, today)
    return { ok: true }
  })

  /** Adds a medication as if the patient had entered it on its first day. */
  server.post<OfAccount & Body<MedicationBody>>(
    '/control/medications/:email',
    async ({ params, body }) => {
      const account = namedAccount(state, params)
      // The entry time is midnight in the medication's own zone: a start of 2026-06-15 in
      // Europe/London gives 2026-06-14T23:00Z as the date of creation.
      const entry = momentIn(body.timezone, `${body.startDate}T00:00`).getTime()
      const medication = addMedication(carePlanOf(state, account), body, entry)
      return recordOf(medication, todayOf(state, account))
    },
  )
}
