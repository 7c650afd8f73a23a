import { delay, race } from 'redux-saga/effects'

import type { Steps } from '../effects/steps'
import { behindSpinner } from '../loading/behindSpinner'
import { buildRequest, rulesOf } from './defineRequest'
import { hasDoneNothing } from './failure'
import { saysAllOf } from './saysAllOf'
import type { AccountId } from './sender'
import type { HttpResponse, RequestAction, Trace } from './types'

type Send = (request: RequestAction) => Steps<HttpResponse>

/** On a dead line the user would wait as long again. */
const LONGEST_LOOK = 10_000

/** The stored record that says all that was sent, if it can be found. */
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

/** The answer that was lost, as what is stored tells it. */
function* findAnswer(body: unknown, trace: Trace, send: Send): Steps<HttpResponse | undefined> {
  const found = yield* lookFor(body, trace, send)
  if (!found) return undefined
  const data = trace.confirm ? (yield* send(trace.confirm(found.data as never))).data : found.data
  return { ...found, data: Array.isArray(body) ? [data] : data }
}

/** Where no answer tells what became of a request, what is stored does. */
function* sendOrFind(
  request: RequestAction,
  send: Send,
  find: () => Steps<HttpResponse | undefined>,
): Steps<HttpResponse> {
  try {
    return yield* send(request)
  } catch (error) {
    const answer = hasDoneNothing(error) ? undefined : yield* find()
    if (answer) return answer
    throw error
  }
}

/**
 * Sends a request that makes something new. If a record says all that was sent and not answered, it
 * is saved. Anything else is something else.
 */
export function createSendOnce() {
  /** The answer may be lost, or still due when the user presses "Save" again. */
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
    // The user goes on waiting, and each step has its own time.
    const find = () => behindSpinner(findAnswer(body, trace, send))
    const earlier = unanswered.has(sent) ? yield* find() : undefined
    unanswered.add(sent)
    const answer = earlier ?? (yield* sendOrFind(request, send, find))
    unanswered.delete(sent)
    return answer
  }
}
