import { useDispatch } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import type { Destination } from '@/core/navigation/types'
import { formatCalendarDate } from '@/core/time/dates'
import { requestCaledarDateChange } from '@/schedule/calendar/actions'
import { setSelectedScheduleDate } from '@/schedule/events/actions'
import { setSelectedLogDate } from '@/tracking/log/actions'

type DaySelection = typeof setSelectedScheduleDate | typeof setSelectedLogDate

/** Ways into the two tabs of days that begin at today, on whichever day the tab was left. */
export function useOpenOnToday() {
  const dispatch = useDispatch()

  const selectToday = (selectDay: DaySelection) => {
    const today = formatCalendarDate(new Date())
    dispatch(selectDay({ selectedDate: today }))
    dispatch(requestCaledarDateChange({ date: today, animated: true }))
  }
  const openWith =
    (selectDay: DaySelection) =>
    (...destination: Destination) => {
      selectToday(selectDay)
      globalNavigate(...destination)
    }
  return {
    openSchedule: openWith(setSelectedScheduleDate),
    openTrack: openWith(setSelectedLogDate),
    bringTrackToToday: () => selectToday(setSelectedLogDate),
  }
}
