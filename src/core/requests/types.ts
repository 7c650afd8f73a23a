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
  /** A list of which nothing could be read is empty in it. */
  lacksList?: boolean
}

/** Where a request leaves what it has made, to be found although no answer said so. */
export type Trace = {
  /** The request for the list that would hold it. */
  listWith: (body: never) => RequestAction
  /** How the body looks in that list. */
  inList: (body: never) => object
  /** Saves what was found as it is, where only the answer to a save tells what the user must hear. */
  confirm?: (stored: never) => RequestAction
}

/** What the app makes of one kind of request and of its end. */
export type RequestRules<Body = object> = {
  /** The spinner covers the app until the request ends. */
  isWaitedFor?: boolean
  /** Its success is a moment to ask for a rating: the user has just done something useful. */
  isAchievement?: boolean
  /** The home zone goes along: the backend keeps these data in the zone in which they were lived. */
  inHomeZone?: boolean
  /** What tells the user of a refusal, by its status, or of any failure. */
  failureTexts?: Partial<Record<number, TranslationKey | 'shownByScreen'>> | 'shownByScreen'
  /** How the body is read. A 2xx of which nothing can be read is a failure. */
  reads?: Reader<Body>
  /** A question that the backend may leave open, by an answer without a body. */
  mayLackBody?: boolean
  /** Where a change is confirmed without a body, the same address tells what was saved. */
  isReadBack?: boolean
  /** It makes something new that has no key of its own. */
  trace?: Trace
  /** What tells the user that it may have been done, where another try would do harm or no good. */
  textInDoubt?: TranslationKey
  /** The answer counts whoever is signed in by the time it arrives. */
  outlivesSignIn?: boolean
  /** It tells the backend that the user has left: nobody waits for its answer. */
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
  /** Hears of the end of the wait, even where no answer came. */
  onEnd?: (hasSucceeded: boolean) => void
}

export type RequestAction = { type: string; payload?: unknown }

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
  /** What the user is told of it, whatever the backend says. */
  ownText?: TranslationKey
  response?: FailureResponse
}
