import { isAction } from '@reduxjs/toolkit'

import { getCurrentSignIn } from '@/accounts/authentication/selectors'
import { getUserAccessToken, refreshSession } from '@/accounts/user/actions'
import { getHomeOrPhoneTimezone } from '@/schedule/timezone/selectors'
import { onEvery, onLeading } from '../effects/listeners'
import { call, put, select } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { GENERAL_ERROR_MESSAGE } from '../errors/messages'
import { requestEndedWithoutAnswer } from './actions'
import { buildRequest, rulesOf } from './defineRequest'
import { toFailedAction } from './failure'
import { handleFailedRequest } from './failureEffects'
import { requestHeaders } from './headers'
import { inHomeZone } from './homeZone'
import { RequestError, sendRequest } from './httpClient'
import { countRun, markOvertaken } from './overtaking'
import { soundAnswer } from './soundAnswer'
import { steeringOf } from './steering'
import {
  getTokenForAction,
  isRefresh,
  onGetUserToken,
  repeatAuthentication,
  RequestGivenUp,
} from './tokenEffects'
import type { HttpResponse, RequestAction } from './types'

type Run = { token: string | null; response?: HttpResponse; error?: unknown }

function* makeRequest(request: RequestAction, token: string | null): Steps<HttpResponse> {
  const built = buildRequest(request)
  const descriptor = rulesOf(request).inHomeZone
    ? inHomeZone(built, yield* select(getHomeOrPhoneTimezone))
    : built
  const headers = { ...descriptor.headers, ...requestHeaders(token) }
  const response = yield* call(sendRequest, { ...descriptor, headers })
  return soundAnswer(response, rulesOf(request))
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

function* endWithoutAnswer(request: RequestAction): Steps<boolean> {
  yield* put(requestEndedWithoutAnswer(request))
  return false
}

/** Carries one request from its token to its answer; tells whether it succeeded. */
function* watchRequest(
  sent: RequestAction,
  isOvertaken: () => boolean,
  isRetry = false,
): Steps<boolean> {
  const signIn = yield* select(getCurrentSignIn)
  const run = yield* runRequest(sent)
  const request = isOvertaken() ? markOvertaken(sent) : sent

  // What was asked under one sign-in must not reach the next one, even of the same person.
  const isLate = (yield* select(getCurrentSignIn)) !== signIn
  const isDropped = isLate && !rulesOf(request).outlivesSignIn
  if (isDropped || run.error instanceof RequestGivenUp) return yield* endWithoutAnswer(request)

  if (run.error) {
    // The refusal of an earlier sign-in's token says nothing about the present one's.
    const failedRun = { request, token: run.token, isFinal: isRetry || isLate }
    const aftermath = yield* handleFailedRequest(failedRun, run.error)
    if (aftermath === 'sendAgain') return yield* watchRequest(sent, isOvertaken, true)
    if (aftermath === 'endedWithoutAnswer') yield* put(requestEndedWithoutAnswer(request))
    return false
  }
  if (!run.response?.data) return yield* endWithoutAnswer(request)
  yield* put(successOf(request, run))
  return true
}

/** A request that an exception cuts short fails, so that nobody is left waiting for it. */
function* watchToTheEnd(request: RequestAction): Steps {
  let hasSucceeded = false
  try {
    hasSucceeded = yield* watchRequest(request, countRun(request))
  } catch (error) {
    yield* put(toFailedAction(request, new RequestError(GENERAL_ERROR_MESSAGE)))
    throw error
  } finally {
    steeringOf(request).onEnd?.(hasSucceeded)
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
