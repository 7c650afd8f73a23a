import { isRecord } from '../reading/readers'
import type { RequestAction, Steering } from './types'

/** What a request's payload tells the pipeline; a payload may also be a text, or missing. */
export const steeringOf = ({ payload }: RequestAction): Steering => Object(payload)

/**
 * What a request's payload has to say to the backend. An e-mail address stays, as it may be both: a
 * sign-in sends the one by which its token is found.
 */
export function contentOf({ payload }: RequestAction): unknown {
  if (!isRecord(payload)) return payload
  const { accessToken, isWaitedFor, failsQuietly, manualBiometryCheck, onEnd, ...content } = payload
  return content
}

/** For a fetch that nobody asked for: it covers nothing, and what lacks its answer says so itself. */
export const IN_BACKGROUND = { isWaitedFor: false, failsQuietly: true } as const satisfies Steering
