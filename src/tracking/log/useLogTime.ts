import { useState } from 'react'
import { useSelector } from 'react-redux'

import { isPrevDate } from '@/core/time/dates'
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
  // On an earlier day the time does not follow the clock.
  const [picked, setPicked] = useState(
    isPrevDate(chosenDay) ? toWallTime(readLogTime(getLogDate(chosenDay))) : undefined,
  )
  const [entered, setEntered] = useState<WallTime>()
  const present = toWallTime(useCurrentMinute())
  const time = picked ?? entered ?? present

  return {
    time,
    onPick: setPicked,
    onEntry: () => setEntered(toWallTime(Date.now())),
    /** Fixes the time for a save, so that another try after a failure saves the same time. */
    take() {
      setEntered(time)
      return toLogTime(time)
    },
  }
}

export type LogTimeOfForm = ReturnType<typeof useLogTime>
