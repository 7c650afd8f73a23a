import type { ActionOf } from '@/core/effects/steps'
import { toInstant } from '@/core/time/instants'
import { formatAddAppointmentData } from './requests'
import type { editAppointmentRequest } from './requests'
import type { Appointment } from './types'

type Change = Pick<ActionOf<typeof editAppointmentRequest.succeeded>, 'payload' | 'response'>

/** An appointment after a change: as the answer has it, or as it was sent where that is silent. */
export function changedAppointment<One extends Appointment>(
  before: One,
  { payload, response }: Change,
): One {
  const { startDate, endDate, ...texts } = formatAddAppointmentData(payload)
  const sent = {
    ...texts,
    startDate: startDate && toInstant(startDate),
    endDate: endDate && toInstant(endDate),
  }
  const given = Object.entries(sent).filter(([, value]) => value !== undefined)
  return { ...before, ...Object.fromEntries(given), ...response.data }
}
