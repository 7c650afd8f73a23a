import { isAction } from '@reduxjs/toolkit'

import { onEvery } from '../effects/listeners'
import { call, put } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { GENERAL_ERROR_MESSAGE } from '../errors/messages'
import { requestEndedWithoutAnswer } from './actions'
import { buildRequest, rulesOf } from './defineRequest'
import { toFailedAction } from './failure'
import { reportServerError } from './failureEffects'
import { requestHeaders } from './headers'
import { inHomeZone } from './homeZone'
import { RequestError, sendRequest } from './httpClient'
import { createSendOnce } from './lostAnswers'
import { countRun } from './overtaking'
import type { MarkAgainstLater } from './overtaking'
import { RequestGivenUp } from './sender'
import type { Aftermath, FailedRun, Sender } from './sender'
import { soundAnswer } from './soundAnswer'
import { steeringOf } from './steering'
import type { HttpResponse, RequestAction, RequestDescriptor } from './types'

type Run = { token: string | null; response?: HttpResponse; error?: unknown }

function successOf(request: RequestAction, { token, response }: Run) {
  const type = request.type.replace(/_REQUEST$/, '_SUCCESS')
  const authorisedBy = rulesOf(request).isRenewal && { refreshToken: token }
  return { type, payload: { ...(request.payload as object), ...authorisedBy }, response }
}

const anyRequest = {
  match: (action: unknown): action is RequestAction =>
    isAction(action) && action.type.endsWith('_REQUEST'),
}

/** The backend may confirm a change by a status alone, without a body. */
function* exchange(request: RequestAction, sent: RequestDescriptor): Steps<HttpResponse> {
  const answer = yield* call(sendRequest, sent)
  const { method = 'get', url, headers } = sent
  if (answer.data || method === 'get') return answer
  if (rulesOf(request).isReadBack) return yield* call(sendRequest, { url, headers })
  return { ...answer, data: {} }
}

/** Sends each request of the app, in the name of the given sender. */
export function* sendRequests(sender: Sender): Steps {
  const sendOnce = createSendOnce()

  function* makeRequest(request: RequestAction, token: string | null): Steps<HttpResponse> {
    const built = buildRequest(request)
    const isInHomeZone = rulesOf(request).inHomeZone
    const descriptor = isInHomeZone ? inHomeZone(built, yield* sender.homeZone()) : built
    const headers = { ...descriptor.headers, ...requestHeaders(token) }
    return soundAnswer(request, yield* exchange(request, { ...descriptor, headers }))
  }

  function* runRequest(request: RequestAction): Steps<Run> {
    let token: string | null = null
    try {
      token = yield* sender.tokenFor(request)
      const send = (sent: RequestAction) => makeRequest(sent, token)
      return { token, response: yield* sendOnce(request, yield* sender.currentAccount(), send) }
    } catch (error) {
      return { token, error }
    }
  }

  function* settle(run: FailedRun, error: unknown): Steps<Aftermath> {
    const failure = toFailedAction(run.request, error)
    yield* reportServerError(run.request, failure)
    if (rulesOf(run.request).isSignOut) return 'endedWithoutAnswer'
    return yield* sender.settleFailure(run, failure)
  }

  /** Sends one request and tells the app of its end. Gives whether it succeeded. */
  function* watchRequest(
    sent: RequestAction,
    markAgainstLater: MarkAgainstLater,
    isRetry = false,
  ): Steps<boolean> {
    const signIn = yield* sender.currentSignIn()
    const run = yield* runRequest(sent)
    const request = markAgainstLater(sent)

    // What was asked under one sign-in must not reach the next one, even of the same person.
    const isLate = (yield* sender.currentSignIn()) !== signIn
    const isDropped = isLate && !rulesOf(request).outlivesSignIn
    const isAnswered = run.error ? !(run.error instanceof RequestGivenUp) : !!run.response?.data
    if (isDropped || !isAnswered) {
      yield* put(requestEndedWithoutAnswer(request))
      return false
    }
    if (!run.error) {
      yield* put(successOf(request, run))
      return true
    }
    // If the token of an earlier sign-in is refused, the present one may still be good.
    const isFinal = isRetry || isLate
    const aftermath = yield* settle({ request, token: run.token, isFinal }, run.error)
    if (aftermath === 'sendAgain') return yield* watchRequest(sent, markAgainstLater, true)
    if (aftermath === 'endedWithoutAnswer') yield* put(requestEndedWithoutAnswer(request))
    return false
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

  yield* onEvery(anyRequest, watchToTheEnd)
}
