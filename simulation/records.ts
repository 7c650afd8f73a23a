import { DAY } from '@/core/time/durations'
import { toInstant } from '@/core/time/instants'
import type { ScheduleData } from '@/schedule/events/types'
import type { LogEntry } from '@/tracking/log/types'
import { patients } from '@backend/accounts/patients'
import type { Control } from '@e2e/support/Control'

export const START = Date.parse('2026-06-17T10:00-04:00')
export const { email } = patients.empty

export type Fields = Record<string, unknown>
/** What the backend holds of the patient, by kind and id. */
export type Records = Record<string, Fields | undefined>

const sinceTheStart = () =>
  new URLSearchParams({
    startDate: toInstant(START - DAY),
    endDate: toInstant(Date.now() + DAY),
  })

export async function recordsOf(control: Control): Promise<Records> {
  const logs: LogEntry[] = await control.send('GET', `logs/${email}`)
  const plan: ScheduleData = await control.sendAs(
    email,
    'GET',
    `api/v1/current/schedule?${sinceTheStart()}`,
  )
  // A planned dose that nobody has logged is no record.
  const doses = plan.medication_events.filter(({ status }) => status !== 'SCHEDULED')
  return Object.fromEntries([
    ...logs.map((log) => [`log ${log.logId}`, log]),
    ...doses.map(({ medication, ...dose }) => [`dose ${dose.medicationEventId}`, dose]),
  ])
}
