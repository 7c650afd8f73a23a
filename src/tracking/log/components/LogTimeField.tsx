import { useLayoutEffect, useReducer, useRef } from 'react'

import { isPrevDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { toWallTime } from '@/core/time/wallTime'
import type { WallTime } from '@/core/time/wallTime'
import { DatePicker } from '@/ui/datePicker/DatePicker'
import type { DatePickerProps } from '@/ui/datePicker/DatePicker'
import { useLatestCallback } from '@/ui/hooks/useLatestCallback'
import { momentOfLog } from '../logDates'

type Props = Omit<DatePickerProps, 'onChange'> & {
  onChange?: (time: WallTime) => void
  day: CalendarDate
  /** Until a time is picked, it is the one at which this was entered, however long the form is open. */
  entered?: unknown
  /** Android's dialog lets one be picked. It becomes now, unless the form refuses it in words. */
  keepsFutureTime?: boolean
}

/** The time of day of a log on that day. */
export function LogTimeField({
  day,
  entered,
  keepsFutureTime = false,
  onChange,
  ...picker
}: Props) {
  // The form may have been open for a while when its picker opens.
  const [, catchUpWithClock] = useReducer((openings: number) => openings + 1, 0)
  const isPicked = useRef(false)
  const takePresentTime = useLatestCallback(() => {
    if (!isPicked.current) onChange?.(momentOfLog(day))
  })
  useLayoutEffect(takePresentTime, [entered, takePresentTime])

  const pick = (time: string) => {
    isPicked.current = true
    onChange?.(keepsFutureTime ? toWallTime(time) : momentOfLog(day, time))
  }
  return (
    <DatePicker
      {...picker}
      maximumDate={isPrevDate(day) ? undefined : new Date()}
      mode="time"
      onChange={pick}
      onOpen={catchUpWithClock}
    />
  )
}
