import { createAction, isAction } from '@reduxjs/toolkit'

import { contentOf } from './steering'
import type {
  FailureResponse,
  HttpResponse,
  RequestAction,
  RequestDescriptor,
  RequestRules,
  Steering,
} from './types'

type SentFields<Payload> = Payload extends object
  ? Payload & Steering
  : Payload extends string
    ? Payload
    : undefined

type Sent<Payload> = [Payload] extends [void] ? Steering | undefined : SentFields<Payload>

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

/** The name that a request's own action and those that end it have in common. */
export const requestNameOf = ({ type }: { type: string }) =>
  type.replace(/_(REQUEST|SUCCESS|FAILED)$/, '')

/** An answer of which the app reads something must say how. */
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
  return Object.assign(createAction<Sent<Payload>>(type), {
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
 * What a request and its retry have in common, whatever was corrected in between: their kind and their
 * address. One that has none cannot be sent.
 */
export function identityOf(action: RequestAction) {
  const name = requestNameOf(action)
  try {
    return `${name} ${buildRequest({ ...action, type: `${name}_REQUEST` }).url}`
  } catch {
    return undefined
  }
}

/** The rules of a request, found by its action or by the one that ends it. */
export const rulesOf = (action: { type: string }) => rulesByStem.get(requestNameOf(action)) ?? {}
