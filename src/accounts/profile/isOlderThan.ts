import { elapsed } from '@/core/time/elapsed'

const ADULT_AGE = 18
/** Where an empty date of birth starts, so that few turns of the picker lead to the right one. */
export const LIKELY_AGE = 50

/** A test for whole years of age; nobody is too young while no date is given. */
const isOlderThan =
  (years: number) =>
  (dateOfBirth?: string | null, now: Date = new Date()) =>
    !dateOfBirth || elapsed('year', dateOfBirth, now) >= years

export const isAdult = isOlderThan(ADULT_AGE)
