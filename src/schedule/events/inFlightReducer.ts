import { createReducer } from '@reduxjs/toolkit'

import { initialState } from '../initialState'
import type { MyCareState } from '../types'
import { getScheduleEventsRequest, logRequests } from './requests'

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

/** A success leaves the mark: the item still looks as before until the fresh schedule is there. */
export const inFlightReducer = createReducer(initialState, (builder) => {
  for (const request of logRequests)
    builder.addCase(request.type, mark).addCase(request.failed.type, unmark)
  builder.addCase(getScheduleEventsRequest.succeeded, (state) => {
    if (state.eventsBeingLogged.length > 0) state.eventsBeingLogged = []
  })
})
