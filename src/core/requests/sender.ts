import type { Steps } from '../effects/steps'
import type { FailedAction, RequestAction } from './types'

/** A failed run of a request, with the token that the backend may have refused. */
export type FailedRun = {
  request: RequestAction
  token: string | null
  /** A refused token is a failure like any other: nothing is renewed, and nobody signed out. */
  isFinal: boolean
}

/** What becomes of the request after its failure was dealt with. */
export type Aftermath = 'failed' | 'sendAgain' | 'endedWithoutAnswer'

export type AccountId = string | number | null

/** Who sends the requests, as far as the pipeline has to know. */
export type Sender = {
  /** A mark that changes whenever a sign-in begins, ends or passes to another account. */
  currentSignIn: () => Steps<string>
  /** The account outlasts its sign-in: one that has expired is renewed over an open form. */
  currentAccount: () => Steps<AccountId>
  homeZone: () => Steps<string>
  /** Throws `RequestGivenUp` when the user signs out in place of proving who they are. */
  tokenFor: (request: RequestAction) => Steps<string | null>
  /** Tells the app of the failure, unless a new token can mend it. */
  settleFailure: (run: FailedRun, failure: FailedAction) => Steps<Aftermath>
}

export class RequestGivenUp extends Error {}
