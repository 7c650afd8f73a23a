import { addDays, formatCalendarDate } from '@/core/time/dates'
import type { CalendarDate, DateLike } from '@/core/time/dates'
import { endOfDay, startOfDay } from '@/core/time/days'
import { hasPassed } from '@/core/time/instants'
import { isQuestionnaireItem } from './kinds'
import type { QuestionnaireItem, ScheduleEvent } from './types'

const isConsentRevoked = ({ dateConsentRevoked }: QuestionnaireItem, now: Date) =>
  !!dateConsentRevoked && hasPassed(dateConsentRevoked, now)

const isOpenQuestionnaire = (item: ScheduleEvent): item is QuestionnaireItem =>
  isQuestionnaireItem(item) && !item.isCompleted

/**
 * An open questionnaire stands on today's list until its days are over. After that it stands on its
 * start day, as missed.
 */
function isDueOn(
  day: CalendarDate,
  { startDate, responseWindow }: QuestionnaireItem,
  today: CalendarDate,
) {
  const isOver = addDays(startDate, responseWindow) <= today
  if (day === today) return !isOver && startDate <= today
  return startDate === day && (day > today || isOver)
}

/** The items of one day; the questionnaires that wait for answers stand apart. */
export function filterScheduleEvents(items: readonly ScheduleEvent[], day: DateLike, now: Date) {
  const first = startOfDay(day).getTime()
  const last = endOfDay(day).getTime()
  return {
    filteredData: items.filter(
      (item) => !isOpenQuestionnaire(item) && item.timestamp >= first && item.timestamp <= last,
    ),
    currentQuestionnaires: items
      .filter(isOpenQuestionnaire)
      .filter((item) => !isConsentRevoked(item, now))
      .filter((item) => isDueOn(formatCalendarDate(day), item, formatCalendarDate(now))),
  }
}
