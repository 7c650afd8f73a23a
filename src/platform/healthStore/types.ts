import type { CalendarDate } from '@/core/time/dates'

/** The phone's own store of health data. Every operation may fail with the store's reason. */
export type HealthStore = {
  isHealthKitAvailable: () => Promise<boolean>
  /** Asks the user to let the app read steps. Not every store tells of a refusal. */
  initializeHealthKit: () => Promise<void>
  /** Makes a store that was connected earlier ready to be read. */
  resumeHealthKit: () => Promise<void>
  /** The total of a day of the phone's calendar. */
  getStepCount: (day: CalendarDate) => Promise<number>
  /** The store's own app, in which the user decides who may read what. */
  openHealthKitApp: () => Promise<void>
  disconnectHealthKit: () => Promise<void>
  /** Where a phone that lacks the store gets it. */
  storePage?: string
}

/** A day without data counts as one step, so that it gets a log and is not asked for again. */
export const EMPTY_DAY = 1

/** The messages with which the stores pass on the user's refusal. */
export const googleFitErrors = { AUTH_CANCELLED: 'Authorization cancelled' }
export const appleHealthKitErrors = { genericError: 'Unknown error from a native module' }
