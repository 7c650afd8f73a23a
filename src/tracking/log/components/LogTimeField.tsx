import { isDateCurrent } from '@/core/time/dates'
import { setTimeToDate } from '@/core/time/instants'
import { toWallTime } from '@/core/time/wallTime'
import type { WallTime } from '@/core/time/wallTime'
import { dayInWords } from '@/schedule/logging/timeInWords'
import { DatePicker } from '@/ui/datePicker/DatePicker'
import type { DatePickerProps } from '@/ui/datePicker/DatePicker'

type Props = Omit<DatePickerProps, 'value' | 'onChange'> & {
  value: WallTime
  onChange: (time: WallTime) => void
  /**
   * Android's dialog also takes a time that is still to come. It becomes the present time, unless
   * the form keeps it and refuses it with an error.
   */
  keepsFutureTime?: boolean
}

/** The time of a log. Its picker asks for the time of day alone; a day other than today is named. */
export function LogTimeField({ value, onChange, keepsFutureTime = false, ...picker }: Props) {
  const isOfToday = isDateCurrent(value)
  const pick = (clockTime: string) => {
    const time = setTimeToDate(value, clockTime)
    onChange(toWallTime(keepsFutureTime ? time : Math.min(time.getTime(), Date.now())))
  }
  return (
    <DatePicker
      {...picker}
      dateFormat={isOfToday ? undefined : `HH:mm [${dayInWords(value)}]`}
      maximumDate={isOfToday ? new Date() : undefined}
      mode="time"
      onChange={pick}
      value={value}
    />
  )
}
