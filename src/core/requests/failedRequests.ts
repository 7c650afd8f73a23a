import { logUserOut } from '@/accounts/authentication/actions'
import { isLatest } from './numbered'
import type { Awaiting, Numbered } from './numbered'
import type { RequestAction } from './types'

/** By the type of a request, whether its last run has failed. */
type FailedRequests = Partial<Record<string, Awaiting & { hasFailed?: boolean }>>
export type WithFailedRequests = { failedRequests: FailedRequests }

const OUTCOME = /_(SUCCESS|FAILED)$/
const none: FailedRequests = {}

export function failedRequestsReducer(state = none, action: RequestAction): FailedRequests {
  if (logUserOut.match(action)) return none
  const { type } = action
  const run: Numbered = Object(action.payload)
  if (type.endsWith('_REQUEST') && run.requestNumber) {
    return { ...state, [type]: { ...state[type], latestRequest: run.requestNumber } }
  }
  if (!OUTCOME.test(type)) return state

  const request = type.replace(OUTCOME, '_REQUEST')
  const known = state[request] ?? {}
  const hasFailed = type.endsWith('_FAILED')
  const isNews = isLatest(run, known) && hasFailed !== !!known.hasFailed
  return isNews ? { ...state, [request]: { ...known, hasFailed } } : state
}
