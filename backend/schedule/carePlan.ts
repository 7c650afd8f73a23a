import type { FastifyRequest } from 'fastify'

import { addDays, dayWrittenIn } from '@/core/time/dates'
import { dayIn } from '@/core/time/zones'
import type { MedicationEvent, QuestionnaireEvent, ScheduleData } from '@/schedule/events/types'
import { accountData } from '@backend/core/accountData'
import type { Account, State } from '@backend/core/state'
import { todayOf, zoneOf } from '@backend/core/state'
import { accountOf } from '@backend/core/tokens'
import { questionnairesOf, withProgress } from '@backend/questionnaires/store'
import { demoPlan } from './demoPlan'
import { dosesWithin } from './doses'
import { heavyPlan } from './heavyPlan'
import { markedRecordsOf } from './medications'
import { emptyPlan } from './pastPlan'
import { isWithin } from './rules'
import type { Dose, Span } from './types'

export const carePlanOf = accountData({ empty: emptyPlan, demo: demoPlan, heavy: heavyPlan })

/** Who asks, with the care plan and the day on which they do. */
export function patientOf(state: State, request: FastifyRequest) {
  const account = accountOf(state, request)
  return { account, plan: carePlanOf(state, account), today: todayOf(state, account) }
}

export function withMedications(state: State, account: Account, doses: Dose[]): MedicationEvent[] {
  const today = todayOf(state, account)
  const plan = carePlanOf(state, account)
  const records = new Map(
    markedRecordsOf(plan, plan.medications, today).map((one) => [one.medicationId, one]),
  )
  return doses.map((dose) => ({ ...dose, medication: records.get(dose.medicationId)! }))
}

export const appointmentsWithin = (state: State, account: Account, span: Span) =>
  carePlanOf(state, account)
    .appointments.filter(({ startDate }) => isWithin(span, startDate))
    .sort((a, b) => Date.parse(a.startDate) - Date.parse(b.startDate))

function isOpenWithin(span: Span, zone: string, { date, responseWindow }: QuestionnaireEvent) {
  const startDay = dayWrittenIn(date)
  const lastDay = addDays(startDay, Math.max(responseWindow - 1, 0))
  return startDay <= dayIn(zone, span.to) && lastDay >= dayIn(zone, span.from)
}

/** All of an account's events between two moments, each kind in time order. */
export function eventsOf(state: State, account: Account, span: Span): ScheduleData {
  const plan = carePlanOf(state, account)
  const kept = questionnairesOf(state, account)
  const questionnaires = kept.events
    .filter((one) => isOpenWithin(span, zoneOf(state, account), one))
    .map((one) => withProgress(kept, one))
  return {
    medication_events: withMedications(state, account, dosesWithin(plan, span)),
    appointments: appointmentsWithin(state, account, span),
    questionnaire_events: questionnaires.filter((one) => !one.questionnaireTypeId),
    custom_questionnaire_events: questionnaires.filter((one) => one.questionnaireTypeId),
  }
}
