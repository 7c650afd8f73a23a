import { useDispatch } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import type { Destination } from '@/core/navigation/types'
import { formatCalendarDate } from '@/core/time/dates'
import { requestCaledarDateChange } from '@/schedule/calendar/actions'
import { setSelectedScheduleDate } from '@/schedule/events/actions'
import { setSelectedLogDate } from '@/tracking/log/actions'

/** Ways into the two tabs of days that begin at today, on whichever day the tab was left. */
export function useOpenOnToday() {
  const dispatch = useDispatch()

  const openWith =
    (selectDay: typeof setSelectedScheduleDate | typeof setSelectedLogDate) =>
    (...destination: Destination) => {
      const today = formatCalendarDate(Date.now())
      dispatch(selectDay({ selectedDate: today }))
      dispatch(requestCaledarDateChange({ date: today, animated: true }))
      globalNavigate(...destination)
    }

  return {
    openSchedule: openWith(setSelectedScheduleDate),
    openTrack: openWith(setSelectedLogDate),
  }
}
