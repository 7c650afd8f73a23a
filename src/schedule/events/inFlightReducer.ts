import { createReducer } from '@reduxjs/toolkit'

import { isEndOf, isStartOf, runEndedBy } from '@/core/requests/runs'
import { initialState } from '../initialState'
import type { MyCareState } from '../types'
import { idsOfLog } from './loggedItems'
import type { LogAction } from './loggedItems'
import { logRequests } from './requests'

function mark({ eventsBeingLogged }: MyCareState, action: LogAction) {
  eventsBeingLogged.push(...idsOfLog(action))
}

function unmark({ eventsBeingLogged }: MyCareState, action: LogAction) {
  for (const id of idsOfLog(action)) {
    if (eventsBeingLogged.includes(id)) eventsBeingLogged.splice(eventsBeingLogged.indexOf(id), 1)
  }
}

export const inFlightReducer = createReducer(initialState, (builder) =>
  builder
    .addMatcher(isStartOf(logRequests), mark)
    .addMatcher(isEndOf(logRequests), (state, end) => unmark(state, runEndedBy(end) as LogAction)),
)
