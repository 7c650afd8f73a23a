import type { RequestAction } from '../requests/types'
import { clearActiveRequests } from './actions'
import { retriesAfter } from './retries'
import type { LoadingState } from './types'
import { getEndedWait, getStartedWait, isRequest } from './waits'
import { withoutFirst } from './withoutFirst'

const initialState: LoadingState = {
  activeRequests: [],
  retries: { sentBy: null, underWay: [] },
}

function waitsAfter(activeRequests: string[], action: RequestAction) {
  const started = getStartedWait(action)
  if (started) return [...activeRequests, started]
  const ended = getEndedWait(action)
  if (ended) return withoutFirst(activeRequests, (name) => name === ended)
  // Steps behind the spinner send one request after the other: the wait for each begins anew.
  const isNextStep = activeRequests.length > 0 && isRequest(action)
  return isNextStep ? [...activeRequests] : activeRequests
}

/** Keeps the list behind the spinner, which shows while anything stands in it. */
export function loadingReducer(state = initialState, action: RequestAction): LoadingState {
  if (clearActiveRequests.match(action)) return initialState

  const retries = retriesAfter(state.retries, action)
  const activeRequests = retries.sentBy
    ? state.activeRequests
    : waitsAfter(state.activeRequests, action)
  const isUnchanged = retries === state.retries && activeRequests === state.activeRequests
  return isUnchanged ? state : { activeRequests, retries }
}
