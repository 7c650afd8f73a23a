import type { Instant } from '@/core/time/instants'

export type TimezoneState = {
  /** The home zone, in which the patient's schedule lives. */
  currentTimezone: string | null
  /** The phone's zone when the app last looked. */
  newSuggestedTimezone: string | null
  useSystemTimezone: boolean
  showScheduleReminder: boolean
  /** The user chose the zone, so the phone's is not offered. */
  manualUpdate: boolean
  /** At the last change of the zone the doses moved to its clock times. */
  scheduleAdjusted: boolean
  /** From the user's answer until the doses have followed the zone, if they shall. */
  isAdjustmentOwed: boolean
  isAdjusting: boolean
}

export type WithTimezone = { timezone: TimezoneState }

/** A dose that was still to come, and that an adjustment of the schedule moved into the past. */
export type MissedDose = {
  date: Instant
  medication: { name: string; dosage: string; dosageUnit: string; howToTake?: string | null }
}
