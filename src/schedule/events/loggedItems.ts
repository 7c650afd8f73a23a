import type { logRequests } from './requests'

export type LogAction = {
  type: string
  payload: ReturnType<(typeof logRequests)[number]>['payload']
}

/** Of the doses, or the appointment, that a log is about. */
export function idsOfLog({ payload }: LogAction) {
  if ('appointmentId' in payload) return [payload.appointmentId]
  if ('medicationEventId' in payload) return [payload.medicationEventId]
  return payload.medicationEvents.map((dose) =>
    typeof dose === 'string' ? dose : dose.medicationEventId,
  )
}
