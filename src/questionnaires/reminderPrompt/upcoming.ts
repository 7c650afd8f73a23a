import type { DateLike } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import { startDayOf } from '@/schedule/events/items'
import type { ScheduleData } from '@/schedule/events/types'

/** In how many days the first questionnaire starts, today being 0; nothing when none is to come. */
export function daysToFirstQuestionnaire(schedule: Partial<ScheduleData>, now: DateLike) {
  const { questionnaire_events = [], custom_questionnaire_events = [] } = schedule
  const ahead = [...questionnaire_events, ...custom_questionnaire_events]
    .map((event) => daysBetween(now, startDayOf(event)))
    .filter((days) => days >= 0)
  return ahead.length > 0 ? Math.min(...ahead) : undefined
}
