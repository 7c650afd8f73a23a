/** A moment as the backend writes it, in true UTC: "2024-03-05T09:30:00.000Z". */
export type Instant = string & { readonly kind?: 'instant' }

/** Whether a moment has come; an unreadable one never does. */
export const hasPassed = (instant: Instant, now: Date) => Date.parse(instant) <= now.getTime()
