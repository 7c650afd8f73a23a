import { useState } from 'react'
import { useSelector } from 'react-redux'

import type { CalendarDate } from '@/core/time/dates'
import { getSelectedScheduleDate } from '../events/selectors'
import { getCurrentDate } from './selectors'

/**
 * The day for which a form was opened, and a way to choose another. There is none while Schedule shows
 * today: such a form follows the clock, also over midnight.
 */
export function useChosenDay() {
  const shownDay = useSelector(getSelectedScheduleDate)
  const today = useSelector(getCurrentDate)
  return useState<CalendarDate | undefined>(shownDay === today ? undefined : shownDay)
}
