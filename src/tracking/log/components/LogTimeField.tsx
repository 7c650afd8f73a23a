import { useReducer } from 'react'

import { isPrevDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { toWallTime } from '@/core/time/wallTime'
import type { WallTime } from '@/core/time/wallTime'
import { DatePicker } from '@/ui/datePicker/DatePicker'
import type { DatePickerProps } from '@/ui/datePicker/DatePicker'
import { momentOfLog } from '../logDates'

type Props = Omit<DatePickerProps, 'onChange'> & {
  onChange?: (time: WallTime) => void
  day: CalendarDate
  /** Android's dialog lets one be picked. It becomes now, unless the form refuses it in words. */
  keepsFutureTime?: boolean
}

/** The time of day of a log on that day. */
export function LogTimeField({ day, keepsFutureTime = false, onChange, ...picker }: Props) {
  // The form may have been open for a while when its picker opens.
  const [, catchUpWithClock] = useReducer((openings: number) => openings + 1, 0)
  return (
    <DatePicker
      {...picker}
      maximumDate={isPrevDate(day) ? undefined : new Date()}
      mode="time"
      onChange={(time) => onChange?.(keepsFutureTime ? toWallTime(time) : momentOfLog(day, time))}
      onOpen={catchUpWithClock}
    />
  )
}
