import isAlike from 'fast-deep-equal'

import type { Steps } from '../effects/steps'
import { globalGetCurrentRoute } from '../navigation/globalNavigation'
import { formatCalendarDate } from '../time/dates'
import { buildRequest, rulesOf } from './defineRequest'
import { isRefusal } from './failure'
import { RequestError } from './httpClient'
import type { AccountId } from './sender'
import type { Attempt, HttpResponse, Making, RequestAction } from './types'

type Run = Attempt & { type: string; account: AccountId; form?: string }
type Send = (request: RequestAction) => Steps<HttpResponse>

/** The runs that may have made something, although no answer said so. */
let lostRuns: Run[] = []

const wasRefused = (error: unknown) =>
  error instanceof RequestError && isRefusal(error.response?.status)

/** Home asks for a log each day, and stays the same screen. */
function openForm() {
  const screen = globalGetCurrentRoute()?.key
  return screen && `${screen} on ${formatCalendarDate(Date.now())}`
}

/** Whatever is corrected between two presses of Save, it stays the same thing. */
const isFromSameForm = (now: Run, earlier: Run) => !!now.form && now.form === earlier.form

/** What the earlier run has made is the answer, or is taken away if it has to be made anew. */
function* settleEarlier(
  { listWith, find, remove, needsAnswer }: Making<unknown>,
  earlier: Run,
  now: Run,
  send: Send,
): Steps<HttpResponse | undefined> {
  const list = yield* send(listWith(earlier as never))
  const made = find(list.data as never, earlier as never)
  if (!made) return undefined
  if (!needsAnswer && isAlike(earlier.body, now.body)) return { ...list, data: made }
  yield* send(remove(made as never))
  return undefined
}

/**
 * Sends a request so that what it makes is there once. The backend may have carried out a run that
 * got no answer: the next try looks for what that has made, and sends nothing if it cannot.
 */
export function* sendOnce(
  request: RequestAction,
  account: AccountId,
  send: Send,
): Steps<HttpResponse> {
  const { making } = rulesOf(request)
  if (!making) return yield* send(request)

  const { type, payload } = request
  const now: Run = { type, account, payload, form: openForm(), body: buildRequest(request).data }
  const earlier = lostRuns.find(
    (run) =>
      run.type === type &&
      run.account === account &&
      (isFromSameForm(now, run) || making.isSame(now as never, run as never)),
  )
  const answer = earlier && (yield* settleEarlier(making, earlier, now, send))
  lostRuns = lostRuns.filter((run) => run !== earlier)
  if (answer) return answer
  try {
    return yield* send(request)
  } catch (error) {
    if (!wasRefused(error)) lostRuns.push(now)
    throw error
  }
}
