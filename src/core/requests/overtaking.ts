import type { RequestAction } from './types'

const runsMade = new Map<string, number>()

/** Names a request at the end of its run, as overtaken if a later one has begun meanwhile. */
export type MarkAgainstLater = (request: RequestAction) => RequestAction

export function countRun({ type }: RequestAction): MarkAgainstLater {
  const run = (runsMade.get(type) ?? 0) + 1
  runsMade.set(type, run)
  return (request) =>
    runsMade.get(type) === run || typeof request.payload === 'string'
      ? request
      : { ...request, payload: { ...(request.payload as object), isOvertaken: true } }
}
