import { createReducer } from '@reduxjs/toolkit'

import { isOvertaken } from '@/core/requests/runs'
import { initialState } from '../initialState'
import type { MyCareState } from '../types'
import { getScheduleEventsRequest, logRequests, unansweredLog } from './requests'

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

function unmark({ eventsBeingLogged }: MyCareState, ids: string[]) {
  for (const id of ids) {
    if (eventsBeingLogged.includes(id)) eventsBeingLogged.splice(eventsBeingLogged.indexOf(id), 1)
  }
}

const end = (state: MyCareState, action: LogAction) => unmark(state, idsOf(action))

export const inFlightReducer = createReducer(initialState, (builder) => {
  for (const { type, succeeded, failed } of logRequests)
    builder.addCase(type, mark).addCase(succeeded.type, end).addCase(failed.type, end)
  builder
    .addCase(getScheduleEventsRequest.succeeded, (state, answer) => {
      if (isOvertaken(answer)) return
      unmark(state, state.unansweredLogs)
      state.unansweredLogs = []
    })
    .addMatcher(unansweredLog.match, ({ unansweredLogs, eventsBeingLogged }, { payload }) => {
      // After a sign-out nothing is marked any more.
      const ids = idsOf(payload as LogAction).filter((id) => eventsBeingLogged.includes(id))
      unansweredLogs.push(...ids)
    })
})
