import type { RequestAction } from './types'

const runsMade = new Map<string, number>()

/** Gives the request of a run that has ended, with a mark if a later run of its kind has begun meanwhile. */
export type MarkAgainstLater = (request: RequestAction) => RequestAction

export function countRun({ type }: RequestAction): MarkAgainstLater {
  const run = (runsMade.get(type) ?? 0) + 1
  runsMade.set(type, run)
  return (request) =>
    runsMade.get(type) === run
      ? request
      : { ...request, payload: { ...Object(request.payload), isOvertaken: true } }
}
