import { delay, race } from 'redux-saga/effects'

import type { Steps } from '../effects/steps'
import { behindSpinner } from '../loading/behindSpinner'
import { buildRequest, rulesOf } from './defineRequest'
import { isInDoubt } from './failure'
import { saysAllOf } from './saysAllOf'
import type { AccountId } from './sender'
import { isInBackground } from './steering'
import type { HttpResponse, RequestAction, Trace } from './types'

type Send = (request: RequestAction) => Steps<HttpResponse>

/** The user has waited for the request itself already, which takes up to a minute on a dead line. */
const LONGEST_LOOK = 10_000

/** The stored record that has all the fields that were sent, if there is one. */
function* lookFor(body: unknown, trace: Trace, send: Send): Steps<HttpResponse | undefined> {
  const expected = trace.inList(body as never)
  try {
    const { list }: { list?: HttpResponse<object[]> } = yield race({
      list: send(trace.listWith(body as never)),
      isTooLong: delay(LONGEST_LOOK),
    })
    const stored = list?.data.find((record) => saysAllOf(expected, record))
    return list && stored && { ...list, data: stored }
  } catch {
    return undefined
  }
}

/** What was found is saved, also if nobody can say anything more of it. */
function* confirmed(stored: unknown, { confirm }: Trace, send: Send): Steps<unknown> {
  try {
    return confirm ? (yield* send(confirm(stored as never))).data : stored
  } catch {
    return stored
  }
}

/** Makes the answer that was lost from the record that was stored. */
function* findAnswer(body: unknown, trace: Trace, send: Send): Steps<HttpResponse | undefined> {
  const found = yield* lookFor(body, trace, send)
  if (!found) return undefined
  const data = yield* confirmed(found.data, trace, send)
  return { ...found, data: Array.isArray(body) ? [data] : data }
}

/** A request that may have been carried out without an answer succeeds if its record is found. */
function* sendOrFind(
  request: RequestAction,
  send: Send,
  find: () => Steps<HttpResponse | undefined>,
): Steps<HttpResponse> {
  try {
    return yield* send(request)
  } catch (error) {
    const answer = isInDoubt(error) ? yield* find() : undefined
    if (answer) return answer
    throw error
  }
}

/**
 * Keeps a new record from being stored twice: before a request is sent that has had no answer yet, its
 * record is looked for. Only one with the same fields counts. After a correction, a new record is made.
 */
export function createSendOnce() {
  /** What was sent and has no answer, be it lost or still to come. */
  const unanswered = new Set<string>()

  return function* sendOnce(
    request: RequestAction,
    account: AccountId,
    send: Send,
  ): Steps<HttpResponse> {
    const { trace } = rulesOf(request)
    if (!trace) return yield* send(request)

    const { url, data: body } = buildRequest(request)
    const sent = JSON.stringify([account, url, body])
    // The spinner gives up after a while. For the search it starts again.
    const find = () => {
      const search = findAnswer(body, trace, send)
      return isInBackground(request) ? search : behindSpinner(search)
    }
    const earlier = unanswered.has(sent) ? yield* find() : undefined
    unanswered.add(sent)
    const answer = earlier ?? (yield* sendOrFind(request, send, find))
    unanswered.delete(sent)
    return answer
  }
}
