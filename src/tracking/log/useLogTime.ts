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
  // An earlier day was picked as such, and no clock leads out of it.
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
    /** For "Save": if that fails, the next one is of the same time. */
    take() {
      setEntered(time)
      return toLogTime(time)
    },
  }
}

export type LogTimeOfForm = ReturnType<typeof useLogTime>
