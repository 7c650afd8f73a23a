import { logUserOut } from '../signIn/actions'
import { isOvertaken } from './runs'
import type { RequestAction } from './types'

/** By the type of a request, whether its last run has failed. */
type FailedRequests = Partial<Record<string, boolean>>
export type WithFailedRequests = { failedRequests: FailedRequests }

const OUTCOME = /_(SUCCESS|FAILED)$/
const none: FailedRequests = {}

export function failedRequestsReducer(state = none, action: RequestAction): FailedRequests {
  if (logUserOut.match(action)) return none
  if (!OUTCOME.test(action.type) || isOvertaken(action)) return state

  const request = action.type.replace(OUTCOME, '_REQUEST')
  const hasFailed = action.type.endsWith('_FAILED')
  return hasFailed === !!state[request] ? state : { ...state, [request]: hasFailed }
}

/** Whether the last run of a request has failed. It stays so until one succeeds. */
export const getHasFailed =
  ({ type }: { type: string }) =>
  ({ failedRequests }: WithFailedRequests) =>
    !!failedRequests[type]
