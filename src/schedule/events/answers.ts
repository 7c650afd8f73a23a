import { addDays, formatCalendarDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { ADDITIONAL_DAYS_TO_FETCH_FROM_FUTURE } from '../limits'
import { isQuestionnaireItem, keyOf } from './kinds'
import type { ScheduleEvent, ScheduleRuns } from './types'
import { keepingUnchanged } from './unchanged'
import { daysFrom, isAmong, listDays } from './windows'
import type { Days } from './windows'

type Known = { events: ScheduleEvent[]; shown: ScheduleRuns['shown'] }
type Answer = Days & { run: number; events: ScheduleEvent[] }

// The widest strip marks missed doses on so many days before the selected one.
const MARKED_DAYS = 4

/** A questionnaire belongs to all the days on which it is open. */
function daysOf(item: ScheduleEvent): Days {
  if (isQuestionnaireItem(item)) {
    const { startDate, responseWindow } = item
    return { first: startDate, last: addDays(startDate, Math.max(responseWindow - 1, 0)) }
  }
  const day = formatCalendarDate(item.timestamp)
  return { first: day, last: day }
}

const haveCommonDay = (one: Days, other: Days) => one.first <= other.last && other.first <= one.last

export const isOnAnyOf = (days: Days[], item: ScheduleEvent) => {
  const itsDays = daysOf(item)
  return days.some((some) => haveCommonDay(some, itsDays))
}

/**
 * The days around the selected one, and around today: a reminder of last night may be pressed in the
 * morning, and midnight may find the phone without a network.
 */
export const daysToKeep = (selected: CalendarDate, today: CalendarDate): Days[] => [
  daysFrom(
    addDays(selected, -MARKED_DAYS),
    addDays(selected, ADDITIONAL_DAYS_TO_FETCH_FROM_FUTURE),
  ),
  daysFrom(addDays(today, -1), addDays(today, 1)),
]

/** An answer replaces the events of its days, except where something newer is known. */
export function withAnswer({ events, shown }: Known, answer: Answer, kept: Days[]): Known {
  const asked = listDays(answer)
  const isNews = (day: CalendarDate) => answer.run > (shown[day] ?? 0)
  const isToldAnew = (item: ScheduleEvent) => {
    const { first, last } = daysOf(item)
    const common = asked.filter((day) => first <= day && day <= last)
    return common.length > 0 && common.every(isNews)
  }

  const told = answer.events.filter(isToldAnew)
  const toldKeys = new Set(told.map(keyOf))
  const others = events.filter((item) => !toldKeys.has(keyOf(item)) && !isToldAnew(item))
  const runs = asked.filter(isNews).map((day) => [day, answer.run] as const)
  return {
    events: [...others, ...keepingUnchanged(events, told)].filter((item) => isOnAnyOf(kept, item)),
    shown: Object.fromEntries(
      [...Object.entries(shown), ...runs].filter(([day]) =>
        kept.some((days) => isAmong(days, formatCalendarDate(day))),
      ),
    ),
  }
}
