import { createAction, isAction } from '@reduxjs/toolkit'
import type { PayloadActionCreator } from '@reduxjs/toolkit'

import { contentOf } from './steering'
import type {
  FailureResponse,
  HttpResponse,
  RequestAction,
  RequestDescriptor,
  RequestRules,
  Steering,
} from './types'

type SentFields<Payload> = Payload extends object ? Payload & Steering : undefined

type Sent<Payload> = [Payload] extends [void] ? Steering | undefined : SentFields<Payload>

type WithAnswer<Creator, Body> = Creator extends (...fields: infer Fields) => infer Action
  ? ((...fields: Fields) => Action & RequestAction<Body>) & Creator
  : never

// The answers have fields beside `payload`, which `createAction` would drop. Without a `toString`
// of their own, redux-saga would take them for predicates and listen to every action.
function defineAnswer<Fields>(type: string) {
  type Answer = { type: string } & Fields
  return Object.assign((fields: Fields): Answer => ({ type, ...fields }), {
    type,
    toString: () => type,
    match: (action: unknown): action is Answer => isAction(action) && action.type === type,
  })
}

const builders = new Map<string, (payload: never) => RequestDescriptor>()
const rulesByStem = new Map<string, RequestRules>()

/** The stem that a request's action shares with its success and failure: LOG_DOSE of LOG_DOSE_REQUEST. */
export const requestNameOf = ({ type }: { type: string }) =>
  type.replace(/_(REQUEST|SUCCESS|FAILED)$/, '')

/** A request whose answer has fields needs the rule `reads`. */
type RulesFor<Body> = [keyof Body] extends [never]
  ? [rules?: RequestRules<Body>]
  : [rules: RequestRules<Body> & Required<Pick<RequestRules<Body>, 'reads'>>]

/**
 * All that the app knows of one endpoint: its action, how the request is built from the payload,
 * the shape of the answer, and what the request means to the user.
 */
export function defineRequest<Payload, Body>(
  type: `${string}_REQUEST`,
  build: (payload: Payload) => RequestDescriptor,
  ...[rules = {}]: RulesFor<Body>
) {
  builders.set(type, build)
  const stem = requestNameOf({ type })
  rulesByStem.set(stem, rules as RequestRules)
  const create = createAction<Sent<Payload>>(type) as WithAnswer<
    PayloadActionCreator<Sent<Payload>>,
    Body
  >
  return Object.assign(create, {
    succeeded: defineAnswer<{
      payload: Sent<Payload> & { refreshToken?: string | null }
      response: HttpResponse<Body>
    }>(`${stem}_SUCCESS`),
    failed: defineAnswer<{
      payload: Sent<Payload>
      // A request that waited in vain for a new token fails with nothing but its payload.
      status?: number | string
      message?: string
      response?: FailureResponse
    }>(`${stem}_FAILED`),
  })
}

/** The body with which the backend answers a request; the stand-in backend is typed by it. */
export type AnswerTo<Request extends { succeeded: (fields: never) => { response: unknown } }> =
  ReturnType<Request['succeeded']>['response'] extends HttpResponse<infer Body> ? Body : never

export function buildRequest(request: RequestAction) {
  const build = builders.get(request.type)
  if (!build) throw new Error(`No request is defined for ${request.type}`)
  return build(contentOf(request) as never)
}

/**
 * Tells whether one request is a retry of another: both have the same kind and address, though their
 * fields may have been corrected in between. Undefined for one whose address cannot be built.
 */
export function identityOf(action: RequestAction) {
  const name = requestNameOf(action)
  try {
    return `${name} ${buildRequest({ ...action, type: `${name}_REQUEST` }).url}`
  } catch {
    return undefined
  }
}

/** The rules of a request, by its action, its success or its failure. */
export const rulesOf = (action: { type: string }) => rulesByStem.get(requestNameOf(action)) ?? {}
