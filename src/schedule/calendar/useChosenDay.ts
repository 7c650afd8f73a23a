import { useState } from 'react'
import { useSelector } from 'react-redux'

import type { CalendarDate } from '@/core/time/dates'
import { getChosenScheduleDate } from '../events/selectors'
import { getCurrentDate } from './selectors'

/**
 * The day for which a form was opened, and a way to choose another. There is none while that is today:
 * such a form follows the clock, also over midnight.
 */
export function useChosenDay() {
  const chosenDay = useSelector(getChosenScheduleDate)
  const today = useSelector(getCurrentDate)
  return useState<CalendarDate | undefined>(chosenDay === today ? undefined : chosenDay)
}
