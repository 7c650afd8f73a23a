import { isDateCurrent } from '@/core/time/dates'
import type { WallTime } from '@/core/time/wallTime'
import { dayInWords } from '@/schedule/logging/timeInWords'
import { DatePicker } from '@/ui/datePicker/DatePicker'
import type { DatePickerProps } from '@/ui/datePicker/DatePicker'

type Props = DatePickerProps & { value: WallTime }

/** The time of a log. Its picker asks for the time of day alone; a day other than today is named. */
export function LogTimeField({ value, ...picker }: Props) {
  const isOfToday = isDateCurrent(value)
  return (
    <DatePicker
      {...picker}
      dateFormat={isOfToday ? undefined : `HH:mm [${dayInWords(value)}]`}
      maximumDate={isOfToday ? new Date() : undefined}
      mode="time"
      value={value}
    />
  )
}
