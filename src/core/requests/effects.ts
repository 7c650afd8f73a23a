import { isAction } from '@reduxjs/toolkit'

import { getUserAccessToken, refreshSession } from '@/accounts/user/actions'
import { getUserDetailsRequest } from '@/accounts/user/requests'
import { getAccountOwner } from '@/accounts/user/selectors'
import { getHomeOrPhoneTimezone } from '@/schedule/timezone/selectors'
import { onEvery, onLeading } from '../effects/listeners'
import { call, put, select } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { GENERAL_ERROR_MESSAGE } from '../errors/messages'
import { switchOffLoadingManually } from '../loading/actions'
import { requestEndedWithoutAnswer } from './actions'
import { buildRequest } from './defineRequest'
import { toFailedAction } from './failure'
import { handleFailedRequest } from './failureEffects'
import { requestHeaders } from './headers'
import { RequestError, sendRequest } from './httpClient'
import { stampTimezone } from './timezoneStamp'
import {
  getTokenForAction,
  isRefresh,
  onGetUserToken,
  repeatAuthentication,
  RequestGivenUp,
} from './tokenEffects'
import type { HttpResponse, RequestAction } from './types'

type Run = { token: string | null; response?: HttpResponse; error?: unknown }

// Without new tokens the held requests, and without the user's details the loading screen, would
// wait for ever: an empty answer to these is a failure.
const isWaitedFor = (request: RequestAction) =>
  isRefresh(request) || getUserDetailsRequest.match(request)

function* makeRequest(request: RequestAction, token: string | null): Steps<HttpResponse> {
  const descriptor = stampTimezone(buildRequest(request), yield* select(getHomeOrPhoneTimezone))
  const headers = { ...descriptor.headers, ...requestHeaders(token) }
  const response = yield* call(sendRequest, { ...descriptor, headers })
  if (!response.data && isWaitedFor(request)) throw new RequestError('', response)
  return response
}

function* runRequest(request: RequestAction): Steps<Run> {
  let token: string | null = null
  try {
    token = yield* getTokenForAction(request)
    return { token, response: yield* makeRequest(request, token) }
  } catch (error) {
    return { token, error }
  }
}

function successOf(request: RequestAction, { token, response }: Run) {
  const type = request.type.replace(/_REQUEST$/, '_SUCCESS')
  if (typeof request.payload === 'string') return { type, payload: request.payload, response }
  const authorisedBy = isRefresh(request) && { refreshToken: token }
  return { type, payload: { ...(request.payload as object), ...authorisedBy }, response }
}

/** Carries one request from its token to its answer. */
export function* watchRequest(request: RequestAction, isRetry = false): Steps {
  const owner = yield* select(getAccountOwner)
  const run = yield* runRequest(request)

  // What one account asked for must not reach the next one's screens.
  const hasOwnerLeft = owner !== null && (yield* select(getAccountOwner)) !== owner
  if (hasOwnerLeft || run.error instanceof RequestGivenUp) {
    yield* put(requestEndedWithoutAnswer(request))
  } else if (run.error) {
    const aftermath = yield* handleFailedRequest({ request, token: run.token, isRetry }, run.error)
    if (aftermath === 'sendAgain') yield* watchRequest(request, true)
    if (aftermath === 'endedWithoutAnswer') yield* put(requestEndedWithoutAnswer(request))
  } else if (run.response?.data) {
    yield* put(successOf(request, run))
  } else {
    yield* put(switchOffLoadingManually())
    yield* put(requestEndedWithoutAnswer(request))
  }
}

/** A request that an exception cuts short fails, so that nobody is left waiting for it. */
function* watchToTheEnd(request: RequestAction): Steps {
  try {
    yield* watchRequest(request)
  } catch (error) {
    yield* put(switchOffLoadingManually())
    yield* put(toFailedAction(request, new RequestError(GENERAL_ERROR_MESSAGE)))
    throw error
  }
}

const anyRequest = {
  match: (action: unknown): action is RequestAction =>
    isAction(action) && action.type.endsWith('_REQUEST'),
}

export function* watchRequestSaga(): Steps {
  yield* onEvery(anyRequest, watchToTheEnd)
  yield* onLeading(getUserAccessToken, onGetUserToken)
  yield* onLeading(refreshSession, repeatAuthentication)
}
