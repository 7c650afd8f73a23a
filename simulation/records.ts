import { findProgress } from '@/content/courses/flags'
import { formatCalendarDate } from '@/core/time/dates'
import { DAY } from '@/core/time/durations'
import { toInstant } from '@/core/time/instants'
import { momentIn } from '@/core/time/zones'
import { allAppointmentsWindow } from '@/schedule/carePlan/appointmentWindows'
import type { Appointment, MedicationRecord } from '@/schedule/carePlan/types'
import type { ScheduleData } from '@/schedule/events/types'
import { daysFrom, windowOnClockOf } from '@/schedule/events/windows'
import type { Days } from '@/schedule/events/windows'
import type { LogEntry } from '@/tracking/log/types'
import { convertTemperature } from '@/tracking/vitalSigns/temperature/conversion'
import { patients } from '@backend/accounts/patients'
import type { KeptAnswer } from '@backend/questionnaires/types'
import type { Control } from '@e2e/support/Control'

export const START = Date.parse('2026-06-17T10:00-04:00')
export const ZONE = 'America/New_York'
export const { email } = patients.empty
/** Another user, who sometimes borrows the phone. */
export const neighbour = patients.demo

/** A record's fields, as the backend has them. */
export type Fields = Record<string, unknown>
/** What the backend holds of the patient, by kind and id. */
export type Records = Record<string, Fields | undefined>

/** Asks the backend as another phone of the patient would, which a bad line does not affect. */
const asking =
  (control: Control, user: string) =>
  (list: string, window: object = {}) =>
    control.sendAs(user, 'GET', `api/v1/current/${list}?${new URLSearchParams({ ...window })}`)

export const medicinesOf = (control: Control, user = email): Promise<MedicationRecord[]> =>
  asking(control, user)('medications')

/** The schedule of the days, and a little more where the account is not in the phone's zone. */
export async function planOf(control: Control, days: Days, user = email): Promise<ScheduleData> {
  const { record } = await control.account(user)
  return asking(control, user)('schedule', windowOnClockOf(record.timezone ?? ZONE, days))
}

/** The times of doses in UTC, which are the same in every zone. */
export const dueAt = (zone: string, times: string[] = []) =>
  times
    .map((time) => toInstant(momentIn(zone, `${formatCalendarDate(START)}T${time}`)).slice(11, 16))
    .sort()

/** A fever is the same in either unit. */
const inCelsius = ({ logType, data }: LogEntry) =>
  logType === 'TEMPERATURE'
    ? { ...data, value: convertTemperature(data.value!, data.unit, 'celsius'), unit: 'celsius' }
    : data

export async function recordsOf(control: Control, user = email): Promise<Records> {
  const ask = asking(control, user)
  const logs: LogEntry[] = await control.send('GET', `logs/${user}`)
  const medicines = await medicinesOf(control, user)
  const appointments: Appointment[] = await ask('appointments', allAppointmentsWindow(START))
  const plan = await planOf(control, daysFrom(START - DAY, Date.now() + 2 * DAY), user)
  const { record } = await control.account(user)
  const { flags = [] } = record
  const { answers } = await control.send('GET', `questionnaire-answers/${user}`)
  // A planned dose that nobody has logged is no record.
  const doses = plan.medication_events.filter(({ status }) => status !== 'SCHEDULED')
  return Object.fromEntries([
    ['account', { temperatureUnit: record.temperatureUnit }],
    // The level only says in words what the data say.
    ...logs.map(({ level, ...log }) => [`log ${log.logId}`, { ...log, data: inCelsius(log) }]),
    ...medicines.map(({ schedule, timezone, logged, ...one }) => [
      `medicine ${one.medicationId}`,
      { ...one, due: dueAt(timezone!, schedule?.times) },
    ]),
    ...appointments.map((one) => [`appointment ${one.appointmentId}`, one]),
    ...flags.map((flag) => {
      const key = String(flag?.key)
      return [`flag ${key}`, { value: findProgress(flags, key)?.progress ?? flag?.value }]
    }),
    ...answers.map(({ questionnaireUserEventId, questionId, answer }: KeptAnswer) => [
      `answer ${questionnaireUserEventId} ${questionId}`,
      { answer },
    ]),
    ...doses.map(({ medication, ...dose }) => [`dose ${dose.medicationEventId}`, dose]),
  ])
}
