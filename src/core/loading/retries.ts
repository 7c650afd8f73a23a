import { requestNameOf } from '../requests/defineRequest'
import type { RequestAction } from '../requests/types'
import { retryBegan, retryWasSent } from './actions'
import type { Retries } from './types'
import { endedRequestOf, isRequest } from './waits'
import { withoutFirst } from './withoutFirst'

/** Keeps the requests that were sent again by a Retry link. No spinner covers the app for them. */
export function retriesAfter(retries: Retries, action: RequestAction): Retries {
  if (retryBegan.match(action)) return { ...retries, sentBy: action.payload }
  if (retryWasSent.match(action)) return { ...retries, sentBy: null }

  const { sentBy, underWay } = retries
  if (sentBy && isRequest(action)) {
    const retry = { noticeId: sentBy, request: requestNameOf(action) }
    return { sentBy, underWay: [...underWay, retry] }
  }
  const ended = endedRequestOf(action)
  const left = ended
    ? withoutFirst(underWay, ({ request }) => request === requestNameOf(ended))
    : underWay
  return left === underWay ? retries : { sentBy, underWay: left }
}
