import { useState } from 'react'
import { useSelector } from 'react-redux'

import { formatCalendarDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { getReportsLastVisitedDate } from '../notice/selectors'
import { getReportsEndDate } from '../selectors'
import { getLogCount } from './marks'
import { monthOf } from './month'

/**
 * The month on show. It follows `current`, which is the period's end or the day pressed since;
 * the arrows page away from it until a report with another number of logs arrives.
 */
export function useShownMonth() {
  const endDay = formatCalendarDate(useSelector(getReportsEndDate))
  // A reset sets the end anew, also where it stays on its day.
  const periodEnd = `${endDay} ${useSelector(getReportsLastVisitedDate)}`
  const logCount = useSelector(getLogCount)

  const focusedOn = (current: CalendarDate) => ({
    current,
    month: monthOf(current),
    periodEnd,
    logCount,
  })
  const [shown, setShown] = useState(() => focusedOn(endDay))
  if (shown.periodEnd !== periodEnd) setShown(focusedOn(endDay))
  else if (shown.logCount !== logCount) setShown(focusedOn(shown.current))

  return {
    month: shown.month,
    focusOn: (day: CalendarDate) => setShown(focusedOn(day)),
    turnBy: (months: number) => setShown((old) => ({ ...old, month: monthOf(old.month, months) })),
  }
}
