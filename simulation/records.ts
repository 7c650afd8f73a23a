import { findProgress } from '@/content/courses/flags'
import { allAppointmentsWindow } from '@/schedule/carePlan/appointmentWindows'
import type { Appointment, MedicationRecord } from '@/schedule/carePlan/types'
import type { ScheduleData } from '@/schedule/events/types'
import { daysFrom, windowOnClockOf } from '@/schedule/events/windows'
import type { Days } from '@/schedule/events/windows'
import type { LogEntry } from '@/tracking/log/types'
import { patients } from '@backend/accounts/patients'
import type { Control } from '@e2e/support/Control'

export const START = Date.parse('2026-06-17T10:00-04:00')
export const ZONE = 'America/New_York'
export const { email } = patients.empty
/** Borrows the phone now and then. */
export const neighbour = patients.demo

/** A record's fields, as the backend has them. */
export type Fields = Record<string, unknown>
/** What the backend holds of the patient, by kind and id. */
export type Records = Record<string, Fields | undefined>

/** Past the line, as another phone of the patient sees it. */
const asking =
  (control: Control, user: string) =>
  (list: string, window: object = {}) =>
    control.sendAs(user, 'GET', `api/v1/current/${list}?${new URLSearchParams({ ...window })}`)

export const planOf = (control: Control, days: Days, user = email): Promise<ScheduleData> =>
  asking(control, user)('schedule', windowOnClockOf(ZONE, days))

export async function recordsOf(control: Control, user = email): Promise<Records> {
  const ask = asking(control, user)
  const logs: LogEntry[] = await control.send('GET', `logs/${user}`)
  const medicines: MedicationRecord[] = await ask('medications')
  const appointments: Appointment[] = await ask('appointments', allAppointmentsWindow(START))
  const plan = await planOf(control, daysFrom(START, Date.now()), user)
  const { flags = [] } = (await control.account(user)).record
  // A planned dose that nobody has logged is no record.
  const doses = plan.medication_events.filter(({ status }) => status !== 'SCHEDULED')
  return Object.fromEntries([
    // The level only says in words what the data say.
    ...logs.map(({ level, ...log }) => [`log ${log.logId}`, log]),
    ...medicines.map((one) => [`medicine ${one.medicationId}`, one]),
    ...appointments.map((one) => [`appointment ${one.appointmentId}`, one]),
    ...flags.map((flag) => {
      const key = String(flag?.key)
      return [`flag ${key}`, { value: findProgress(flags, key)?.progress ?? flag?.value }]
    }),
    ...doses.map(({ medication, ...dose }) => [`dose ${dose.medicationEventId}`, dose]),
  ])
}
