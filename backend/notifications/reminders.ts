/*
 * Works out an account's coming notifications from its events, appointments and logs. remindersOf
 * walks forward from now in windows of four weeks, and for each window three helpers propose
 * candidates. Only candidates whose own date falls in the window are kept, so a helper may propose
 * too many without causing duplicates or reminders in the past.
 */
import { addDays, dayWrittenIn } from '@/core/time/dates'
import { DAY } from '@/core/time/durations'
import { formatTimeWithTimezone, momentIn } from '@/core/time/zones'
import { APPOINTMENT_NOTICE } from '@/notifications/reminders/appointmentNotice'
import type { NotificationScheduleItem } from '@/notifications/types'
import { now, todayOf, zoneOf } from '@backend/core/state'
import type { Account, State } from '@backend/core/state'
import { appointmentsWithin, eventsOf } from '@backend/schedule/carePlan'
import { isWithin } from '@backend/schedule/rules'
import type { Span } from '@backend/schedule/types'
import { logsOf } from '@backend/tracking/logStore'

const FOUR_WEEKS = 28 * DAY
/**
 * Thirteen windows of 28 days make 364 days, so the walk ends on a whole window.
 */
const A_YEAR = 13 * FOUR_WEEKS
/** More than a phone holds. */
const MOST = 100
const DAYS_OF_LOG_REMINDERS = 7

const reminder = (date: Date, message: string, tab: string, item: string) =>
  ({
    date: date.toISOString(),
    message,
    links: { default: `ostiva://${tab}`, taken: `ostiva://${tab}/${item}` },
  }) satisfies NotificationScheduleItem

/** Open doses when they are due, and questionnaires on the morning of their first day. */
function eventReminders(state: State, account: Account, span: Span) {
  const events = eventsOf(state, account, span)
  const doses = events.medication_events
    .filter(
      ({ status, medication }) => status === 'SCHEDULED' && medication.frequency !== 'AS_NEEDED',
    )
    .map(({ date, medication, medicationEventId: id }) =>
      reminder(new Date(date), `Time to take ${medication.name}`, 'mycare', `medication/${id}`),
    )
  const questionnaires = [...events.questionnaire_events, ...events.custom_questionnaire_events]
    .filter(({ logs, dateConsentRevoked }) => !logs?.length && !dateConsentRevoked)
    .map(({ date, questionnaireUserEventId: id }) => {
      // The reminder is due at 10:30 on the account's own clock, so its moment in UTC depends on
      // the zone.
      const morning = momentIn(zoneOf(state, account), `${dayWrittenIn(date)}T10:30`)
      return reminder(morning, 'A questionnaire is ready', 'mycare', `questionnaire/${id}`)
    })
  return [...doses, ...questionnaires]
}

/**
 * A reminder goes out ahead of its appointment by the notice, so the window is moved by the same
 * amount. An appointment at 09:00 with a reminder at 06:50 is found by the window that holds
 * 06:50, even if 09:00 lies in the next one.
 */
const appointmentReminders = (state: State, account: Account, { from, to }: Span) =>
  appointmentsWithin(state, account, {
    from: from + APPOINTMENT_NOTICE,
    to: to + APPOINTMENT_NOTICE,
  })
    .filter(({ status }) => status === 'SCHEDULED')
    .map(({ startDate, appointmentId }) => {
      const time = formatTimeWithTimezone(startDate, zoneOf(state, account))
      const date = new Date(Date.parse(startDate) - APPOINTMENT_NOTICE)
      return reminder(
        date,
        `You have an appointment at ${time}`,
        'mycare',
        `appointment/${appointmentId}`,
      )
    })

/** Each evening of the coming week, for those who keep a log. */
function logReminders(state: State, account: Account) {
  // An account without logs gets no such reminders.
  if (logsOf(state, account).length === 0) return []
  const zone = zoneOf(state, account)
  return Array.from({ length: DAYS_OF_LOG_REMINDERS }, (_, days) => {
    // Adding days to the calendar day, and only then finding the moment, keeps 19:00 on the clock
    // when summer time ends. Today's evening may be over already; the filter in remindersOf drops
    // it then.
    const evening = momentIn(zone, `${addDays(todayOf(state, account), days)}T19:00`)
    return reminder(evening, 'How have you been today?', 'log', 'reminder/symptoms')
  })
}

/** An account's next reminders, oldest first. */
export function remindersOf(state: State, account: Account) {
  const start = now(state)
  const reminders: NotificationScheduleItem[] = []
  // The limit is checked between windows, so the last window may take the list past it.
  for (let from = start; from < start + A_YEAR && reminders.length < MOST; from += FOUR_WEEKS) {
    // A window ends one millisecond before the next begins, so no moment belongs to two.
    const span = { from, to: from + FOUR_WEEKS - 1 }
    const candidates = [
      ...eventReminders(state, account, span),
      ...appointmentReminders(state, account, span),
      ...logReminders(state, account),
    ]
    reminders.push(...candidates.filter(({ date }) => isWithin(span, date)))
  }
  // The dates all come from toISOString, so comparing them as text sorts them by time. Sorting has
  // to come before the cut, or a near reminder could be lost instead of the farthest.
  return reminders.sort((a, b) => a.date.localeCompare(b.date)).slice(0, MOST)
}
