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

/** One try of a request: what was asked for, and the body that went out for it. */
export type Attempt<Body = unknown, Payload = unknown> = { payload: Payload; body: Body }

/** How the next try finds what an earlier one has made, although no answer said so. */
export type Making<Made> = {
  /** Whether a try from another form is for the same thing as the earlier one. */
  isSame: (now: never, earlier: never) => boolean
  /** The request for the list that holds what was made. */
  listWith: (earlier: never) => RequestAction
  /** Finds it in the list, in the shape of the answer that was lost. */
  find: (entries: never, earlier: never) => Made | undefined
  remove: (made: never) => RequestAction
  /** The answer tells more than the list does: it is made anew, to hear that. */
  needsAnswer?: boolean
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
  /** It makes something new that has no key of its own, and that must not be there twice. */
  making?: Making<Body>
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
  response?: FailureResponse
}
