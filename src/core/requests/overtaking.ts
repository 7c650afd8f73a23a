import type { RequestAction } from './types'

const runsMade = new Map<string, number>()
const lastSuccesses = new Map<string, number>()

export type CountedRun = ReturnType<typeof countRun>

/** Counts a run of a request, to learn at its end what the later ones have done meanwhile. */
export function countRun({ type }: RequestAction) {
  const run = (runsMade.get(type) ?? 0) + 1
  runsMade.set(type, run)
  return {
    /** The request as its end shall name it. */
    markAgainstLater(request: RequestAction): RequestAction {
      if (runsMade.get(type) === run || typeof request.payload === 'string') return request
      const isOutdated = (lastSuccesses.get(type) ?? 0) > run
      return {
        ...request,
        payload: { ...(request.payload as object), isOvertaken: true, isOutdated },
      }
    },
    noteSuccess() {
      lastSuccesses.set(type, Math.max(run, lastSuccesses.get(type) ?? 0))
    },
  }
}
