/*
 * Turns a medication's list of cycle start dates into the groups that a cycle list displays. Each
 * cycle first gets a number and an end date. The finished ones are then folded into one summary,
 * and the others stay single. A treatment without a positive number of cycles also has its single
 * rows capped and gets a number from which the endless rest begins.
 */
import { addDays, formatCalendarDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import type { MedicationFormValues } from '../../carePlan/types'
import { MAX_AMOUNT_OF_NON_GROUPED_INFINITE_ITEMS } from '../../limits'

export type ListedCycle = {
  cycleId: string
  cycleNumber: number
  startDate: CalendarDate
  /** The day after its last. */
  endDate: CalendarDate
  /** It has begun, and can no longer be moved. */
  isActiveCycle: boolean
}

export type CyclesData = {
  completedCyclesData?: {
    startDate: CalendarDate
    endDate: CalendarDate
    completedCyclesAmount: number
  }
  nonGroupedCycles: ListedCycle[]
  upcomingInfiniteCyclesData?: { firstUpcomingCycleNumber: number }
}

type Treatment = Pick<MedicationFormValues, 'cycles' | 'daysInACycle' | 'numberOfCycles'>

/**
 * Sorting comes before numbering, so cycle 1 is the earliest whatever the input order. The first
 * map builds a new array, which keeps the in-place sort away from the form's own list.
 */
const listCycles = ({ cycles, daysInACycle }: Treatment, today: CalendarDate): ListedCycle[] =>
  (cycles ?? [])
    .map(({ cycleId, startDate }) => ({ cycleId, startDate: formatCalendarDate(startDate) }))
    .sort((one, other) => one.startDate.localeCompare(other.startDate))
    .map((cycle, index) => ({
      ...cycle,
      cycleNumber: index + 1,
      endDate: addDays(cycle.startDate, Number(daysInACycle)),
      isActiveCycle: cycle.startDate <= today,
    }))

function groupCompleted(completed: ListedCycle[]): CyclesData['completedCyclesData'] {
  const last = completed.at(-1)
  return (
    last && {
      startDate: completed[0].startDate,
      endDate: last.endDate,
      completedCyclesAmount: completed.length,
    }
  )
}

/** A treatment's cycles: those that are over as one, the next ones singly, an endless rest as one. */
export function getCyclesData(treatment: Treatment, today: CalendarDate): CyclesData {
  const cycles = listCycles(treatment, today)
  // The end date is exclusive: a 28-day cycle from 1 March ends on 29 March and counts as
  // completed that day.
  const completed = cycles.filter(({ endDate }) => endDate <= today)
  const completedCyclesData = groupCompleted(completed)
  // All cycles share one length, so the completed ones are the first in the sorted list and their
  // count is where the rest starts.
  const remaining = cycles.slice(completed.length)
  // Null, undefined and an empty string all fail this test and count as endless.
  if (Number(treatment.numberOfCycles) > 0)
    return { completedCyclesData, nonGroupedCycles: remaining }

  const nonGroupedCycles = remaining.slice(0, MAX_AMOUNT_OF_NON_GROUPED_INFINITE_ITEMS)
  // With 2 completed and 3 single cycles, the endless rest starts at 6.
  const firstUpcomingCycleNumber = completed.length + nonGroupedCycles.length + 1
  return {
    completedCyclesData,
    nonGroupedCycles,
    upcomingInfiniteCyclesData: { firstUpcomingCycleNumber },
  }
}
