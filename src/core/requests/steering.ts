import type { RequestAction, Steering } from './types'

/** What a request's payload tells the pipeline; a payload may also be a text, or missing. */
export const steeringOf = ({ payload }: RequestAction): Steering => Object(payload)
