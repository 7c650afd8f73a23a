import { logUserOut } from '../signIn/actions'
import { isOvertaken } from './runs'
import type { FailedAction, RequestAction } from './types'

/** By the type of a request, whether its last run has failed, or brought a list that was unreadable. */
type FailedRequests = Partial<Record<string, boolean>>
export type WithFailedRequests = { failedRequests: FailedRequests }

const OUTCOME = /_(SUCCESS|FAILED)$/
const none: FailedRequests = {}

type Outcome = RequestAction & Partial<Pick<FailedAction, 'response'>>

export function failedRequestsReducer(state = none, action: Outcome): FailedRequests {
  if (logUserOut.match(action)) return none
  if (!OUTCOME.test(action.type) || isOvertaken(action)) return state

  const request = action.type.replace(OUTCOME, '_REQUEST')
  const hasFailed = action.type.endsWith('_FAILED') || !!action.response?.lacksList
  return hasFailed === !!state[request] ? state : { ...state, [request]: hasFailed }
}

/** Whether the last run of a request has failed. It stays so until one succeeds. */
export const getHasFailed =
  ({ type }: { type: string }) =>
  ({ failedRequests }: WithFailedRequests) =>
    !!failedRequests[type]
