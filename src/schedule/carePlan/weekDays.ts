import { inWords } from '@/i18n/inWords'

const names = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday']

/** The care plan counts weekdays from 0 for Monday. */
export const getWeekDays = () => names.map((day, id) => ({ id, day }))

function getWeekDay(id: number): string | undefined {
  if (id < 0 || id > 6) throw new Error('Invalid weekday index!')
  return names[id]
}

export const weekDaysInWords = (days: number[]) => inWords(days.map((day) => getWeekDay(day) ?? ''))
