import { addDays, formatCalendarDate } from '@/core/time/dates'
import { HOUR } from '@/core/time/durations'
import { filterScheduleEvents } from '@/schedule/events/dayFilter'
import { isMedicationItem, isOpenDose, isQuestionnaireItem, keyOf } from '@/schedule/events/kinds'
import type { ScheduleEvent } from '@/schedule/events/types'
import { APPOINTMENT_NOTICE } from './appointmentNotice'
import { readReminderId } from './nextReminders'

/** For how many days after its own a reminder can be true, by the kind of its item. */
const DAYS_LEFT: Record<string, number> = { medication: 1, questionnaire: 1, appointment: 0 }

function isToDo(item: ScheduleEvent, now: Date) {
  if (isQuestionnaireItem(item))
    return filterScheduleEvents([item], now, now).currentQuestionnaires.length > 0
  return isMedicationItem(item) ? isOpenDose(item) : !item.isLogged
}

/** The backend decides how long before or after its item a reminder comes. */
const isDueAbout = (item: ScheduleEvent, due: number) =>
  isQuestionnaireItem(item) || Math.abs(item.timestamp - due) < HOUR

/** After its time a dose gets no other reminder, wherever it was moved. */
const isDueDose = (item: ScheduleEvent, now: Date) =>
  isMedicationItem(item) && item.timestamp <= now.getTime()

type Schedule = {
  events: ScheduleEvent[]
  /** The days of which the backend has just told. What is known of others may be old. */
  toldDays: string[]
}

/** Whether a reminder on show still has an item to do, at the time for which it came. */
export function isStillTrue(reminderId: string, { events, toldDays }: Schedule, now: Date) {
  const { itemKey, type, date } = readReminderId(reminderId)
  const due = Date.parse(date) + (type === 'appointment' ? APPOINTMENT_NOTICE : 0)
  const day = formatCalendarDate(due)
  if (addDays(day, DAYS_LEFT[type] ?? 0) < formatCalendarDate(now)) return false

  const item = events.find((one) => keyOf(one) === itemKey)
  if (item && !isToDo(item, now)) return false
  // The question how the day has been stands on no schedule.
  const isTold = type in DAYS_LEFT && toldDays.includes(day)
  return !isTold || (!!item && (isDueAbout(item, due) || isDueDose(item, now)))
}
