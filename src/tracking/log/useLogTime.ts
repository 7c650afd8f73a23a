import { useState } from 'react'
import { useSelector } from 'react-redux'

import { isDateCurrent, isPrevDate, toDate } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'
import { isSameMinute, setTimeToDate } from '@/core/time/instants'
import { latestTime } from '@/core/time/latestTime'
import { readLogTime, toLogTime } from '@/core/time/logTime'
import { useCurrentMinute } from '@/core/time/useCurrentMinute'
import { toWallTime } from '@/core/time/wallTime'
import type { WallTime } from '@/core/time/wallTime'
import { getLogDate } from './logDates'
import { getSelectedLogDate } from './selectors'

type Options = {
  /** A picked time that is still to come becomes the present one, unless the form refuses it. */
  keepsFutureTime?: boolean
}

/**
 * The day and time of the log in a form: those that were picked, or else those at which its value was
 * entered. Until then they follow the clock.
 */
export function useLogTime({ keepsFutureTime = false }: Options = {}) {
  const selectedDay = useSelector(getSelectedLogDate)
  // An earlier day on Track was chosen, and its time does not follow the clock.
  const [isDayChosen] = useState(isPrevDate(selectedDay))
  const [picked, setPicked] = useState(
    isDayChosen ? toWallTime(readLogTime(getLogDate(selectedDay))) : undefined,
  )
  const [entered, setEntered] = useState<WallTime>()
  const present = toWallTime(useCurrentMinute())
  const time = picked ?? entered ?? present

  const wasEnteredEarlier = !!entered && isPrevDate(entered)
  // A reading of last evening can always go back to it.
  const isBoundToToday = isDateCurrent(time) && !wasEnteredEarlier
  const keepsDay = isDayChosen || (keepsFutureTime && isBoundToToday)

  return {
    time,
    /** On an earlier day than the present one. */
    wasEnteredEarlier,
    /** What a picker may offer. */
    latest: isBoundToToday ? new Date() : undefined,
    /** Takes the time of day alone. What else the form holds may have settled its day. */
    onPick(clockTime: DateLike, isDaySettled = false) {
      const onShownDay = setTimeToDate(time, clockTime)
      // A picker also tells of the time on which it opens.
      if (isSameMinute(onShownDay, toDate(time))) return
      const now = Date.now()
      const moment = keepsDay || isDaySettled ? onShownDay : latestTime(clockTime, now)
      setPicked(toWallTime(keepsFutureTime ? moment : Math.min(moment.getTime(), now)))
    },
    onEntry: () => setEntered(toWallTime(Date.now())),
    /** Fixes the time: another try after a failed save, say, saves the same one. */
    take() {
      setEntered(time)
      return toLogTime(time)
    },
  }
}

export type LogTimeOfForm = ReturnType<typeof useLogTime>
