/*
 * Registers the routes of the whole schedule, and itself answers for the events in a window of
 * time and for the move of a plan to a new zone. Both find the patient's plan first and work with
 * the zone of the account. The move changes the medications and then reports the doses that it
 * pushed into the past.
 */
import type { FastifyInstance } from 'fastify'

import type { AnswerTo } from '@/core/requests/defineRequest'
import { DAY } from '@/core/time/durations'
import { momentIn } from '@/core/time/zones'
import type { getScheduleEventsRequest } from '@/schedule/events/requests'
import type { patchUpdateScheduleRequest } from '@/schedule/timezone/requests'
import { now, zoneOf } from '@backend/core/state'
import type { State } from '@backend/core/state'
import { addAppointmentRoutes } from './appointmentRoutes'
import { eventsOf, patientOf, withMedications } from './carePlan'
import { addDoseRoutes } from './doseRoutes'
import { unloggedDoses } from './doses'
import { addMedicationRoutes } from './medicationRoutes'
import { readInstant } from './rules'
import type { CarePlan } from './types'

// No two zones lie further apart.
const TWO_DAYS = 2 * DAY

/** Keeps every clock time in another zone; gives the doses that were ahead and now lie behind. */
function moveToZone(plan: CarePlan, zone: string, moment: number) {
  // Must be gathered before the zone changes. The ids hold day and clock time but no zone, so the
  // same dose can be recognised after the move.
  const ahead = new Set(
    unloggedDoses(plan, { from: moment, to: moment + TWO_DAYS }).map(
      (dose) => dose.medicationEventId,
    ),
  )
  // Copies kept by earlier edits hold their own zone, so the days before those edits do not shift.
  for (const medication of plan.medications) medication.timezone = zone
  // Ends one millisecond before now, as a dose due at this very moment still counts as ahead.
  return unloggedDoses(plan, { from: moment - TWO_DAYS, to: moment - 1 }).filter((dose) =>
    ahead.has(dose.medicationEventId),
  )
}

export function addScheduleRoutes(server: FastifyInstance, state: State) {
  addMedicationRoutes(server, state)
  addDoseRoutes(server, state)
  addAppointmentRoutes(server, state)

  server.get<{ Querystring: { startDate: string; endDate: string } }>(
    '/api/v1/current/schedule',
    async (request) => {
      // The plan is not needed here, since eventsOf takes the account.
      const { account } = patientOf(state, request)
      // The window's ends are the user's clock times, although they end in "Z".
      const [from, to] = [request.query.startDate, request.query.endDate].map((end) =>
        momentIn(zoneOf(state, account), readInstant(end)).getTime(),
      )
      return eventsOf(state, account, { from, to }) satisfies AnswerTo<
        typeof getScheduleEventsRequest
      >
    },
  )

  server.patch('/api/v1/current/update-schedule', async (request) => {
    const { account, plan } = patientOf(state, request)
    // The new zone must already be set on the account by an earlier request; this one only brings
    // the medications in line with it.
    const missed = moveToZone(plan, zoneOf(state, account), now(state))
    return { medicationEvents: withMedications(state, account, missed) } satisfies AnswerTo<
      typeof patchUpdateScheduleRequest
    >
  })
}
