import type { ActionOf } from '@/core/effects/steps'
import { addDays } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import { toInstant } from '@/core/time/instants'
import { formatMedicationData } from './formatMedicationData'
import { formatAddAppointmentData } from './requests'
import type {
  editAppointmentRequest,
  editMedicationRequest,
  editNextCycleStartDateRequest,
} from './requests'
import type { Appointment, MedicationRecord } from './types'

/** A record after a change: as the answer has it, or as it was sent where that is silent. */
function changed<Kept extends object>(before: Kept, sent: object, answer: object): Kept {
  const given = (fields: object) =>
    Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined))
  return { ...before, ...given(sent), ...given(answer) }
}

export function changedAppointment<Kept extends Appointment>(
  before: Kept,
  { payload, response }: ActionOf<typeof editAppointmentRequest.succeeded>,
) {
  const { startDate, endDate, ...texts } = formatAddAppointmentData(payload)
  const sent = {
    ...texts,
    startDate: startDate && toInstant(startDate),
    endDate: endDate && toInstant(endDate),
  }
  return changed(before, sent, response.data)
}

function sentTreatment(
  { startDate, recurringSchedule: before }: MedicationRecord,
  body: ReturnType<typeof formatMedicationData>,
) {
  if (!body.recurringSchedule) return undefined
  const lengthDays = Number(body.recurringSchedule.lengthDays)
  const hasSameCycles = body.startDate === startDate && lengthDays === before?.lengthDays
  return {
    lengthDays,
    numberOfCycles: Number(body.recurringSchedule.numberOfCycles) || null,
    // The backend alone knows when the new ones begin.
    cycles: hasSameCycles ? before.cycles : [],
  }
}

export function changedMedication(
  before: MedicationRecord,
  { payload, response }: ActionOf<typeof editMedicationRequest.succeeded>,
) {
  const body = formatMedicationData(payload.medicationData)
  const { snomedId, schedule, endDate = null, ...fields } = body
  const sent = {
    ...fields,
    endDate,
    externalId: snomedId,
    schedule: schedule && {
      ...schedule,
      days: schedule.days.map(Number),
      times: schedule.times.map((time) => `${time}:00`),
    },
    recurringSchedule: sentTreatment(before, body),
  }
  return changed(before, sent, response.data)
}

/** All later cycles move with the one that was moved. */
export function withMovedCycle(
  medication: MedicationRecord,
  { payload }: ActionOf<typeof editNextCycleStartDateRequest.succeeded>,
): MedicationRecord {
  const { recurringSchedule } = medication
  const moved = recurringSchedule?.cycles.find(({ cycleId }) => cycleId === payload.cycleId)
  if (!moved) return medication
  const days = daysBetween(moved.startDate, payload.startDate)
  const cycles = recurringSchedule!.cycles.map((cycle) =>
    cycle.startDate < moved.startDate
      ? cycle
      : { ...cycle, startDate: addDays(cycle.startDate, days) },
  )
  return { ...medication, recurringSchedule: { ...recurringSchedule!, cycles } }
}
