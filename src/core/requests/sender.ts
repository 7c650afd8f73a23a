import type { Steps } from '../effects/steps'
import type { FailedAction, RequestAction } from './types'

/** A failed run of a request, with the token that the backend may have refused. */
export type FailedRun = {
  request: RequestAction
  token: string | null
  /** If its token was refused, it fails: the token is not renewed, and the user not signed out. */
  isFinal: boolean
}

export type Aftermath = 'failed' | 'sendAgain' | 'endedWithoutAnswer'

export type AccountId = string | number | null

/** What the sending of requests needs to know of the user. `accounts` provides it. */
export type Sender = {
  /** Changes whenever somebody signs in or out. */
  currentSignIn: () => Steps<string>
  /** Stays the same when the user of an open form has to sign in again. */
  currentAccount: () => Steps<AccountId>
  homeZone: () => Steps<string>
  /** Throws `RequestGivenUp` if the user is asked for a fingerprint or password, and signs out instead. */
  tokenFor: (request: RequestAction) => Steps<string | null>
  /** Tells the app of the failure, unless a new token can mend it. */
  settleFailure: (run: FailedRun, failure: FailedAction) => Steps<Aftermath>
}

export class RequestGivenUp extends Error {}
