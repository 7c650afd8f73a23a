import { useState } from 'react'
import { useSelector } from 'react-redux'

import { formatCalendarDate, isPrevDate } from '@/core/time/dates'
import { readLogTime, toLogTime } from '@/core/time/logTime'
import { useCurrentMinute } from '@/core/time/useCurrentMinute'
import { toWallTime } from '@/core/time/wallTime'
import type { WallTime } from '@/core/time/wallTime'
import { getLogDate } from './logDates'
import { getSelectedLogDate } from './selectors'

/**
 * The day and time of the log in a form: those that were picked, or else those at which its value was
 * entered. Until then they follow the clock.
 */
export function useLogTime() {
  const chosenDay = useSelector(getSelectedLogDate)
  // A form that was opened for today may be filled in tomorrow.
  const [earlierDay] = useState(isPrevDate(chosenDay) ? chosenDay : undefined)
  const [entered, setEntered] = useState<WallTime>()
  const [picked, setPicked] = useState<WallTime>()

  const timeAt = (now: number) =>
    toWallTime(readLogTime(getLogDate(earlierDay ?? formatCalendarDate(now), now)))
  const present = timeAt(useCurrentMinute())
  const time = picked ?? entered ?? present

  return {
    time,
    onPick: setPicked,
    onEntry: () => setEntered(timeAt(Date.now())),
    /** For "Save": if that fails, the next one is of the same time. */
    take() {
      setEntered(time)
      return toLogTime(time)
    },
  }
}

export type LogTimeOfForm = ReturnType<typeof useLogTime>
