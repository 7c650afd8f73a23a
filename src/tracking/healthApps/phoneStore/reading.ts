import { addDays } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { getHealthStore } from '@/platform/healthStore'

export const NO_DATA = 'No data available for the specified predicate.'

const DAYS_TO_CHECK = 14

/** A day that can't be read has no steps to give. */
export const readStepsOf = (day: CalendarDate) =>
  getHealthStore()
    .getStepCount(day)
    .catch(() => 0)

/** Some stores hide a refusal, and then just give nothing. */
export async function checkIfStepsAreLogged(now: number) {
  for (let daysAgo = DAYS_TO_CHECK - 1; daysAgo >= 0; daysAgo -= 1) {
    if ((await readStepsOf(addDays(now, -daysAgo))) > 0) return
  }
  throw new Error(NO_DATA)
}

/** Native code may fail with a plain text, or a record. */
export const asError = (failure: unknown) =>
  failure instanceof Error ? failure : new Error(String(Object(failure).message ?? failure))
