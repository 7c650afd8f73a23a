/*
 * Accepts a text as a day if `formatCalendarDate` gives it back unchanged.
 */
import { formatCalendarDate } from '@/core/time/dates'

export const isDay = (text?: string | null) => !!text && formatCalendarDate(text) === text
