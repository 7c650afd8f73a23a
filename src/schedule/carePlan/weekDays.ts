import { inWords } from '@/i18n/inWords'

const names = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday']

/** The care plan counts weekdays from 0 for Monday. */
export const getWeekDays = () => names.map((day, id) => ({ id, day }))

/** A number that is no weekday's says nothing. */
export const weekDaysInWords = (days: number[]) => inWords(days.flatMap((day) => names[day] ?? []))
