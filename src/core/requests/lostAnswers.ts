import { delay, race } from 'redux-saga/effects'

import type { Steps } from '../effects/steps'
import { buildRequest, rulesOf } from './defineRequest'
import { hasDoneNothing } from './failure'
import { saysAllOf } from './saysAllOf'
import type { AccountId } from './sender'
import type { HttpResponse, RequestAction, Trace } from './types'

type Send = (request: RequestAction) => Steps<HttpResponse>
type Found = HttpResponse<object[]>

/** On a dead line the user would wait as long again. */
const LONGEST_LOOK = 10_000

/** What may have been carried out, although no answer said so. */
const unanswered = new Set<string>()

/** The stored records that say all that was sent; undefined where nobody could tell. */
function* lookFor(body: unknown, trace: Trace, send: Send): Steps<Found | undefined> {
  const expected = trace.inList(body as never)
  try {
    const { list }: { list?: Found } = yield race({
      list: send(trace.listWith(body as never)),
      isTooLong: delay(LONGEST_LOOK),
    })
    return list && { ...list, data: list.data.filter((record) => saysAllOf(expected, record)) }
  } catch {
    return undefined
  }
}

function* answerFrom(found: Found, body: unknown, { confirm }: Trace, send: Send) {
  const [stored] = found.data
  const data = confirm ? (yield* send(confirm(stored as never))).data : stored
  return { ...found, data: Array.isArray(body) ? [data] : data }
}

/**
 * Sends a request that makes something new. Where no answer tells what became of it, what is stored
 * does: if a record says all that was sent, it is saved. Anything else is something else.
 */
export function* sendOnce(
  request: RequestAction,
  account: AccountId,
  send: Send,
): Steps<HttpResponse> {
  const { trace } = rulesOf(request)
  if (!trace) return yield* send(request)

  const { url, data: body } = buildRequest(request)
  const sent = JSON.stringify([account, url, body])
  const earlier = unanswered.has(sent) ? yield* lookFor(body, trace, send) : undefined
  if (earlier?.data.length) return yield* answerFrom(earlier, body, trace, send)
  try {
    return yield* send(request)
  } catch (error) {
    if (hasDoneNothing(error)) throw error
    unanswered.add(sent)
    const stored = yield* lookFor(body, trace, send)
    if (stored?.data.length) return yield* answerFrom(stored, body, trace, send)
    throw error
  }
}
