import type { FastifyInstance } from 'fastify'

import type { AnswerTo } from '@/core/requests/defineRequest'
import type {
  createMedicationEventRequest,
  getMedicationSkipReasonRequest,
} from '@/schedule/events/requests'
import type { DoseLog } from '@/schedule/events/types'
import { demand } from '@backend/core/refusal'
import type { OfOne } from '@backend/core/routeTypes'
import type { State } from '@backend/core/state'
import { patientOf, withMedications } from './carePlan'
import { findDose, newDose } from './doses'
import { skipReasons } from './labels'
import { findMedication } from './medications'
import { demandLog, newId, readInstant } from './rules'
import type { CarePlan, Dose } from './types'

type LogBody = DoseLog & { logType?: 'SKIPPED' }
type Entry = { medicationEventId: string; notes?: string | null }

function withLog(
  dose: Dose,
  { date, timezone, notes, logType, skipReasonType, skipReasonNotes }: LogBody,
): Dose {
  demand(timezone, 'a zone')
  const log = {
    date: readInstant(date),
    timezone,
    notes: notes ?? '',
    skipReasonType: skipReasonType || null,
    skipReasonNotes: skipReasonNotes || null,
  }
  return { ...dose, status: logType ?? 'LOGGED', log }
}

/** Changes all the doses or none. */
function logDoses(plan: CarePlan, entries: Entry[], body: LogBody, isChange: boolean) {
  demand(entries?.length, 'doses')
  const logged = entries.map(({ medicationEventId, notes }) => {
    const dose = findDose(plan, medicationEventId)
    demandLog(dose, isChange)
    return withLog(dose, { ...body, notes })
  })
  for (const dose of logged) plan.doses.set(dose.medicationEventId, dose)
  return { ok: true }
}

/** A planned dose is then due again, and a one-off dose is gone. */
function unlogDoses(plan: CarePlan, ids: string[]) {
  demand(ids?.length, 'doses')
  for (const id of ids) demandLog(findDose(plan, id), true)
  for (const id of ids) plan.doses.delete(id)
  return { ok: true }
}

export function addDoseRoutes(server: FastifyInstance, state: State) {
  const events = '/api/v1/medication-events'

  server.get(
    `${events}/skip-reasons`,
    async () => skipReasons satisfies AnswerTo<typeof getMedicationSkipReasonRequest>,
  )

  server.get<OfOne>(`${events}/:id`, async (request) => {
    const { account, plan } = patientOf(state, request)
    return withMedications(state, account, [findDose(plan, request.params.id)])[0]
  })

  server.post<{ Body: { medicationId: string; date: string } }>(events, async (request) => {
    const { plan } = patientOf(state, request)
    const { medicationId, date } = request.body
    const dose = newDose(newId(plan, 'dose'), findMedication(plan, medicationId), readInstant(date))
    plan.doses.set(dose.medicationEventId, dose)
    return dose satisfies AnswerTo<typeof createMedicationEventRequest>
  })

  for (const method of ['post', 'patch'] as const) {
    server[method]<OfOne & { Body: LogBody }>(`${events}/:id/log`, async (request) => {
      const entry = { medicationEventId: request.params.id, notes: request.body.notes }
      return logDoses(patientOf(state, request).plan, [entry], request.body, method === 'patch')
    })
    server[method]<{ Body: LogBody & { medicationEvents: Entry[] } }>(
      `${events}/log-many`,
      async (request) =>
        logDoses(
          patientOf(state, request).plan,
          request.body.medicationEvents,
          request.body,
          method === 'patch',
        ),
    )
  }

  server.delete<OfOne>(`${events}/:id/log`, async (request) =>
    unlogDoses(patientOf(state, request).plan, [request.params.id]),
  )

  server.delete<{ Body: { medicationEvents: string[] } }>(`${events}/log-many`, async (request) =>
    unlogDoses(patientOf(state, request).plan, request.body.medicationEvents),
  )
}
