import { HOUR, MINUTE } from '@/core/time/durations'

/** How long before an appointment its reminder comes, as the appointment chat promises. */
export const APPOINTMENT_NOTICE = 2 * HOUR + 10 * MINUTE
