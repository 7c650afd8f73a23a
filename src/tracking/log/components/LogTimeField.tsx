import { isDateCurrent } from '@/core/time/dates'
import { dayInWords } from '@/schedule/logging/timeInWords'
import { DatePicker } from '@/ui/datePicker/DatePicker'
import type { DatePickerProps } from '@/ui/datePicker/DatePicker'
import type { LogTimeOfForm } from '../useLogTime'

type Props = Omit<DatePickerProps, 'value' | 'onChange'> & { logTime: LogTimeOfForm }

/** The time of a log. Its picker asks for the time of day alone; a day other than today is named. */
export const LogTimeField = ({ logTime: { time, latest, onPick }, ...picker }: Props) => (
  <DatePicker
    {...picker}
    dateFormat={isDateCurrent(time) ? undefined : `HH:mm [${dayInWords(time)}]`}
    maximumDate={latest}
    mode="time"
    onChange={onPick}
    value={time}
  />
)
