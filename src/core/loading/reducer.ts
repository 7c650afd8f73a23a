import type { RequestAction } from '../requests/types'
import { clearActiveRequests } from './actions'
import type { LoadingState } from './types'
import { getEndedWait, getStartedWait } from './waits'

const initialState: LoadingState = { activeRequests: [] }

/** Keeps the list behind the spinner, which shows while anything stands in it. */
export function loadingReducer(state = initialState, action: RequestAction): LoadingState {
  if (clearActiveRequests.match(action)) return initialState

  const { activeRequests } = state
  const started = getStartedWait(action)
  if (started) return { activeRequests: [...activeRequests, started] }

  const place = activeRequests.indexOf(getEndedWait(action) ?? '')
  return place < 0
    ? state
    : { activeRequests: activeRequests.filter((_, index) => index !== place) }
}
