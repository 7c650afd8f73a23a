// In milliseconds. A day of the calendar may have 23 or 25 hours: `addDays` counts those.
export const SECOND = 1000
export const MINUTE = 60 * SECOND
export const HOUR = 60 * MINUTE
export const DAY = 24 * HOUR
