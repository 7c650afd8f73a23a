/*
 * Stamps the record behind an action creator with the current time when the component mounts, and
 * again when the selected date changes to another that counts as today.
 */
import type { Action } from '@reduxjs/toolkit'
import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { isDateCurrent } from '@/core/time/dates'
import { toOffsetTime } from '@/core/time/instants'
import { getSelectedScheduleDate } from '../../events/selectors'

/** While today is selected, a modal's record notes when it was opened. */
export function useLogTimeOfToday(setLogTime: (time: { logTime: string }) => Action) {
  const dispatch = useDispatch()
  const selectedDate = useSelector(getSelectedScheduleDate)
  useEffect(() => {
    // A creator made anew on each render would stamp the time again after each one.
    if (isDateCurrent(selectedDate)) dispatch(setLogTime({ logTime: toOffsetTime(Date.now()) }))
  }, [dispatch, selectedDate, setLogTime])
}
