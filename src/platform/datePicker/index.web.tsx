import { formatDate, toDate } from '@/core/time/dates'
import type { DatePickerMode, SystemDatePickerProps } from './types'

export const isDialog = false

const patterns = { date: 'YYYY-MM-DD', time: 'HH:mm' }

/** The date with the day, or the time, that the browser's field tells. */
function withPart(date: Date, mode: DatePickerMode, text: string) {
  const day = mode === 'date' ? text : formatDate(date, patterns.date)
  const time = mode === 'time' ? text : formatDate(date, 'HH:mm:ss.SSS')
  return toDate(`${day}T${time}`)
}

/** The browser's own field for dates and times. */
export function SystemDatePicker({
  mode,
  value,
  minimumDate,
  maximumDate,
  onChange,
  accessibilityLabel,
  testID,
}: SystemDatePickerProps) {
  const inField = (date?: Date) => date && formatDate(date, patterns[mode])
  return (
    <input
      aria-label={accessibilityLabel}
      data-testid={testID}
      max={inField(maximumDate)}
      min={inField(minimumDate)}
      onChange={({ target }) => {
        // It also tells of a half-typed date, and of one that may not be picked.
        if (target.value && target.validity.valid) onChange(withPart(value, mode, target.value))
      }}
      style={{ font: '20px sans-serif', padding: 12 }}
      type={mode}
      value={inField(value)}
    />
  )
}
