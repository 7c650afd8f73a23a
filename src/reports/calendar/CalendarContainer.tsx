/*
 * Connects the calendar card to the store. It reads the report period and the day marks, narrows
 * the marks to the month on show, and derives from them both the colour of a day's circle and the
 * legend lines. A pressed day becomes the focus of the shown month before its reports are
 * requested, while the arrows only turn the month.
 */
import { useFocusEffect } from '@react-navigation/core'
import { useCallback, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { Route } from '@/core/navigation/routes'
import { formatCalendarDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { useCurrentMinute } from '@/core/time/useCurrentMinute'
import { callOffRequestedDay } from '../actions'
import { getDailyReportsRequest } from '../requests'
import { getReportPeriod } from '../selectors'
import { CustomCalendar } from './CustomCalendar'
import { getDayMarks, markColors, marksInMonth } from './marks'
import { useShownMonth } from './useShownMonth'

/** Whether something is so, or has been at any time since the card appeared. */
function useOnceRaised(isRaised: boolean) {
  const [wasRaised, setWasRaised] = useState(isRaised)
  // Setting state during render makes React render again at once with true; the check of
  // `wasRaised` keeps this from looping.
  if (isRaised && !wasRaised) setWasRaised(true)
  return wasRaised
}

export function CalendarContainer() {
  const dispatch = useDispatch()
  const { startDate, endDate } = useSelector(getReportPeriod)
  const today = formatCalendarDate(useCurrentMinute())
  const { month, focusOn, turnBy } = useShownMonth()
  const marks = marksInMonth(useSelector(getDayMarks), month, today)
  const kinds = new Set(marks.values())

  // Nothing happens on focus: the returned cleanup does the work when the screen loses focus or
  // unmounts. `useCallback` keeps the effect from being rerun by every render.
  useFocusEffect(useCallback(() => () => void dispatch(callOffRequestedDay()), [dispatch]))

  function getDateCircleColor(day: CalendarDate) {
    const mark = marks.get(day)
    return mark && markColors[mark]
  }

  function openDay(date: CalendarDate) {
    focusOn(date)
    dispatch(getDailyReportsRequest({ date, redirect: Route.ReportsDailyReport }))
  }

  return (
    <CustomCalendar
      month={month}
      startDate={formatCalendarDate(startDate)}
      endDate={formatCalendarDate(endDate)}
      currentDate={today}
      displayRedCircle={useOnceRaised(kinds.has('danger'))}
      displayGreenCircle={useOnceRaised(kinds.has('symptoms'))}
      getDateCircleColor={getDateCircleColor}
      onCalendarItemPress={openDay}
      onTurn={turnBy}
    />
  )
}
