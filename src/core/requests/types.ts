import type { TranslationKey } from '@/i18n/types'
import type { Reader } from '../reading/readers'

export type HttpMethod = 'get' | 'post' | 'patch' | 'delete'

/** What a request definition builds: the pipeline adds the token, the headers and the time zone. */
export type RequestDescriptor = {
  url: string
  method?: HttpMethod
  data?: object
  params?: Record<string, string | number | boolean | null | undefined>
  headers?: Record<string, string>
}

export type HttpResponse<Body = unknown> = {
  data: Body
  status: number
  statusText: string
  headers: Record<string, string>
  /** The final address, after redirects. */
  url: string
  /** One of its lists could not be read, and is empty. */
  lacksList?: boolean
}

/** How to find the record that a request has made, if its answer was lost. */
export type Trace = {
  /** Fetches the list that the record is in. */
  listWith: (body: never) => RequestAction
  /** The fields that it has there. */
  inList: (body: never) => object
  /** Saves the found record once more, unchanged, for the warnings that only the answer to a save brings. */
  confirm?: (stored: never) => RequestAction
}

/** The screen may say itself what has failed, without a message over it. */
type FailureText = TranslationKey | 'shownByScreen'

/** How the app treats one kind of request. */
export type RequestRules<Body = object> = {
  /** The spinner covers the app until the request ends. */
  isWaitedFor?: boolean
  /** Its success is a moment to ask for a rating: the user has just done something useful. */
  isAchievement?: boolean
  /** It is sent with the home time zone, in which the backend stores its times. */
  inHomeZone?: boolean
  /** What the error message says, whatever the failure. */
  failureText?: FailureText
  /** What it says of refusals, by their status. */
  failureTexts?: Partial<Record<number, FailureText>>
  /** How the body is read. A 2xx of which nothing can be read is a failure. */
  reads?: Reader<Body>
  /** An answer without a body is no failure. */
  mayLackBody?: boolean
  /** After an answer without a body, the same address is asked for what was saved. */
  isReadBack?: boolean
  /** For a request that makes a new record, and would make a second one if it were sent again. */
  trace?: Trace
  /** What the user is told of a change that may have been made, if the general text won't do. */
  textInDoubt?: TranslationKey
  /** The answer counts whoever is signed in by the time it arrives. */
  outlivesSignIn?: boolean
  /** It tells the backend of a sign-out. Nobody waits for its answer. */
  isSignOut?: boolean
  /** The refresh token authorises it, and its success names that token. */
  isRenewal?: boolean
}

/** The fields of an error body that steer the app. */
export type ApiErrorBody = {
  msg?: string
  expiredTokenType?: string
  maintenanceUntil?: string
}

/** Fields that any request payload may carry for the pipeline; none of them is sent. */
export type Steering = {
  /** Whose stored token authorises the request, when not the signed-in user's. */
  email?: string
  /** The token that authorises the request, when it is stored no longer. */
  accessToken?: string | null
  /** Whether the spinner covers the app for this one call, whatever the rules of its kind say. */
  isWaitedFor?: boolean
  /** Nobody is told if this one call fails, whatever the rules of its kind say. */
  failsQuietly?: boolean
  /** The request follows a fingerprint or face check of the security settings. */
  manualBiometryCheck?: boolean
  /** Called at the end of the request, even if no answer came. */
  onEnd?: (hasSucceeded: boolean) => void
}

declare const answer: unique symbol

/** The type of an action by `defineRequest` knows the body of its answer. The action has no such field. */
export type RequestAction<Body = unknown> = {
  type: string
  payload?: unknown
  readonly [answer]?: Body
}

/** The backend's words for a request that came without a token. */
export const NOT_ENOUGH_SEGMENTS = 'Not enough segments'

/** The status of a failure to which the backend gave no answer. */
export const NO_ANSWER_STATUS = 'WATCH_REQUEST'

export type FailureResponse = Partial<Omit<HttpResponse<ApiErrorBody>, 'status'>> & {
  failedAction: RequestAction
  status: number | string
  message?: string
}

export type FailedAction = {
  type: string
  payload: unknown
  status?: number | string
  message?: string
  /** What the user is told of a change that may have been made. */
  textInDoubt?: TranslationKey
  response?: FailureResponse
}
