import { createReducer } from '@reduxjs/toolkit'

import { isEndOf, isStartOf, runEndedBy } from '@/core/requests/runs'
import { initialState } from '../initialState'
import type { MyCareState } from '../types'
import { logRequests } from './requests'

type LogAction = { type: string; payload: ReturnType<(typeof logRequests)[number]>['payload'] }

function idsOf({ payload }: LogAction) {
  if ('appointmentId' in payload) return [payload.appointmentId]
  if ('medicationEventId' in payload) return [payload.medicationEventId]
  return payload.medicationEvents.map((dose) =>
    typeof dose === 'string' ? dose : dose.medicationEventId,
  )
}

function mark({ eventsBeingLogged }: MyCareState, action: LogAction) {
  eventsBeingLogged.push(...idsOf(action))
}

function unmark({ eventsBeingLogged }: MyCareState, action: LogAction) {
  for (const id of idsOf(action)) {
    if (eventsBeingLogged.includes(id)) eventsBeingLogged.splice(eventsBeingLogged.indexOf(id), 1)
  }
}

export const inFlightReducer = createReducer(initialState, (builder) =>
  builder
    .addMatcher(isStartOf(logRequests), mark)
    .addMatcher(isEndOf(logRequests), (state, end) => unmark(state, runEndedBy(end) as LogAction)),
)
