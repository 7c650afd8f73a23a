import { isRecord } from '../reading/readers'
import type { RequestAction, Steering } from './types'

/** What a request's payload, if it has one, tells the pipeline. */
export const steeringOf = ({ payload }: RequestAction): Steering => Object(payload)

/** The payload without what steers the pipeline. The e-mail address stays, as a sign-in also sends it. */
export function contentOf({ payload }: RequestAction): unknown {
  if (!isRecord(payload)) return payload
  const { accessToken, isWaitedFor, failsQuietly, manualBiometryCheck, onEnd, ...content } = payload
  return content
}

/** The user has gone on to something else meanwhile, which neither an offer nor a spinner may cover. */
export const isInBackground = (action: RequestAction) => steeringOf(action).isWaitedFor === false

/** For a fetch that nobody asked for: no spinner and no error message. */
export const IN_BACKGROUND = { isWaitedFor: false, failsQuietly: true } as const satisfies Steering
