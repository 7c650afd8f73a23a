import type { CalendarDate, DateLike } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import type { QuestionnaireItem } from '../../events/types'

type Questionnaire = Pick<QuestionnaireItem, 'startDate' | 'responseWindow' | 'isCompleted'>

/** Whether a questionnaire still counts, and what its card warns of. */
export function questionnaireStanding(
  { startDate, responseWindow, isCompleted }: Questionnaire,
  selectedDate: CalendarDate,
  today: DateLike,
) {
  const daysLeft = responseWindow - daysBetween(startDate, today)
  const daysSinceStart = daysBetween(startDate, selectedDate)

  if (isCompleted) return { isActive: true } as const
  if (daysLeft <= 0) return { isActive: false, warning: 'notCompleted' } as const
  if (daysSinceStart <= 0) return { isActive: true } as const
  if (daysLeft === 1) return { isActive: true, warning: 'dueToday' } as const
  return { isActive: true, warning: 'overdue', count: daysSinceStart } as const
}
