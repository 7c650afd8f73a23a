import { MINUTE } from '@/core/time/durations'
import { isBefore } from '@/core/time/instants'
import type { MedicationEvent } from './types'

const MISSED_AFTER = 120 * MINUTE

/** Whether a dose or an appointment that has no log is by now too late to be merely overdue. */
export const isMissed = (dueTime: number, now: number) => now - dueTime >= MISSED_AFTER

/** Nobody has missed a dose that was due before its medicine was entered. */
export const wasDueBeforeEntry = ({ date, medication }: MedicationEvent) =>
  isBefore(date, Date.parse(medication.dateCreated))
