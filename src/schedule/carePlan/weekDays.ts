const names = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday']

/** The care plan counts weekdays from 0 for Monday. */
export const getWeekDays = () => names.map((day, id) => ({ id, day }))

export function getWeekDay(index: number | string): string | undefined {
  const id = Number(index)
  if (id < 0 || id > 6) throw new Error('Invalid weekday index!')
  return names[id]
}
