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

/** A record's fields, as the backend has them. */
export type Fields = Record<string, unknown>
/** What the backend holds of the patient, by kind and id. */
export type Records = Record<string, Fields | undefined>

/** Past the line, as another phone of the patient sees it. */
const ask = (control: Control, list: string, window: object = {}) =>
  control.sendAs(email, 'GET', `api/v1/current/${list}?${new URLSearchParams({ ...window })}`)

export const planOf = (control: Control, days: Days): Promise<ScheduleData> =>
  ask(control, 'schedule', windowOnClockOf(ZONE, days))

export async function recordsOf(control: Control): Promise<Records> {
  const logs: LogEntry[] = await control.send('GET', `logs/${email}`)
  const medicines: MedicationRecord[] = await ask(control, 'medications')
  const appointments: Appointment[] = await ask(
    control,
    'appointments',
    allAppointmentsWindow(START),
  )
  const plan = await planOf(control, daysFrom(START, Date.now()))
  // A planned dose that nobody has logged is no record.
  const doses = plan.medication_events.filter(({ status }) => status !== 'SCHEDULED')
  return Object.fromEntries([
    ...logs.map((log) => [`log ${log.logId}`, log]),
    ...medicines.map((one) => [`medicine ${one.medicationId}`, one]),
    ...appointments.map((one) => [`appointment ${one.appointmentId}`, one]),
    ...doses.map(({ medication, ...dose }) => [`dose ${dose.medicationEventId}`, dose]),
  ])
}
