import { takeFirst } from '../effects/steps'
import type { ActionKind, Steps } from '../effects/steps'
import type { AnswerTo } from './defineRequest'
import { endOfRun } from './runs'

type Request = ((payload: never) => { payload: unknown }) & {
  type: string
  succeeded: ActionKind & { type: string } & ((fields: never) => { response: unknown })
  failed: { type: string }
}

/** Waits for the answer to a run of a request, known by fields of its payload. None comes to one that fails. */
export function* answerTo<Kind extends Request>(
  request: Kind,
  fields?: Parameters<typeof endOfRun<Kind>>[1],
): Steps<AnswerTo<Kind> | undefined> {
  const end = yield* takeFirst(endOfRun(request, fields))
  return request.succeeded.match(end) ? Object(end).response.data : undefined
}
