import { addDays } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import { demand, found } from '@backend/core/refusal'
import type { Medication } from './types'

type Treatment = NonNullable<Medication['treatment']>

const CYCLES_AHEAD = 20

/** How many days after the medication's start a cycle begins. */
const offsetOf = ({ lengthDays, moves }: Treatment, place: number) =>
  Object.entries(moves)
    .filter(([moved]) => Number(moved) <= place)
    .reduce((offset, [, days]) => offset + days, place * lengthDays)

/** The place of the last cycle that has begun so many days after the start. */
function placeAt(treatment: Treatment, offset: number) {
  const last = (treatment.numberOfCycles ?? Infinity) - 1
  let place = 0
  while (place < last && offsetOf(treatment, place + 1) <= offset) place++
  return place
}

export const dayOfCycle = (treatment: Treatment, offset: number) =>
  offset - offsetOf(treatment, placeAt(treatment, offset))

export function cyclesOf({ medicationId, startDate, treatment }: Medication, today: CalendarDate) {
  if (!treatment) return []
  const length =
    treatment.numberOfCycles ?? placeAt(treatment, daysBetween(startDate, today)) + 1 + CYCLES_AHEAD
  return Array.from({ length }, (_, place) => ({
    cycleId: `${medicationId}-cycle-${place + 1}`,
    startDate: addDays(startDate, offsetOf(treatment, place)),
  }))
}

/** The last day of the last cycle, where there is a last. */
export function endOfTreatment({ startDate, treatment }: Medication) {
  if (!treatment?.numberOfCycles) return null
  return addDays(
    startDate,
    offsetOf(treatment, treatment.numberOfCycles - 1) + treatment.lengthDays - 1,
  )
}

export function moveCycle(
  medication: Medication,
  cycleId: string,
  day: CalendarDate,
  today: CalendarDate,
) {
  const { moves } = found(medication.treatment, 'cycle')
  const cycles = cyclesOf(medication, today)
  const place = cycles.findIndex((cycle) => cycle.cycleId === cycleId)
  const days = daysBetween(found(cycles[place], 'cycle').startDate, day)
  if (place === 0) {
    medication.startDate = day
    return
  }
  demand(day > cycles[place - 1].startDate, 'a day after the start of the cycle before')
  moves[place] = (moves[place] ?? 0) + days
}
