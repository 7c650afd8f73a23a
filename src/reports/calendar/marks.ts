/*
 * Turns the calendar data into one mark per day, a colour per mark and a total number of logs. The
 * selectors are memoised, so the map of marks stays the same object until the calendar data
 * changes.
 */
import { createSelector } from '@reduxjs/toolkit'

import type { CalendarDate } from '@/core/time/dates'
import { sum } from '../figures'
import { getCalendarData } from '../selectors'
import type { MarkedLog } from '../types'
import { isInMonth } from './month'

type DayMark = 'danger' | 'symptoms' | 'activity'

export const markColors = {
  danger: 'accent_red_1',
  symptoms: 'secondary_plum',
  activity: 'secondary_plum',
} as const

/**
 * The order ranks the kinds: a day with both a dangerous log and a symptom is marked as danger.
 */
function markOf(logs: MarkedLog[]): DayMark | undefined {
  if (logs.some(({ isDanger }) => isDanger)) return 'danger'
  if (logs.some(({ logClass }) => logClass === 'SYMPTOMS')) return 'symptoms'
  return logs.some(({ logClass }) => logClass === 'ACTIVITY') ? 'activity' : undefined
}

/**
 * Days without a marked kind stay in the map with an undefined value.
 */
export const getDayMarks = createSelector(
  [getCalendarData],
  (days) => new Map(days.map(({ date, items }) => [date, markOf(items)])),
)

export const getLogCount = createSelector([getCalendarData], (days) =>
  sum(days.map(({ count }) => count || 0)),
)

/** The marks that a month's grid bears: none on today, nor on the days of its neighbours. */
export const marksInMonth = (
  marks: ReturnType<typeof getDayMarks>,
  month: CalendarDate,
  today: CalendarDate,
) => new Map([...marks].filter(([day]) => isInMonth(day, month) && day !== today))
