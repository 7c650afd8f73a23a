import { MINUTE } from '@/core/time/durations'

const MISSED_AFTER = 120 * MINUTE

/** Whether a dose or an appointment that has no log is by now too late to be merely overdue. */
export const isMissed = (dueTime: number, now: number) => now - dueTime >= MISSED_AFTER
