import type { RequestAction } from './types'

const runsMade = new Map<string, number>()

/** Counts a run, and gives the way to learn whether a later one of the same request has begun. */
export function countRun({ type }: RequestAction) {
  const run = (runsMade.get(type) ?? 0) + 1
  runsMade.set(type, run)
  return () => runsMade.get(type) !== run
}

/** The request as its end shall name it, when a later run will tell something newer. */
export function markOvertaken(request: RequestAction): RequestAction {
  if (typeof request.payload === 'string') return request
  return { ...request, payload: { ...(request.payload as object), isOvertaken: true } }
}
