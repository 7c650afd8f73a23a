import { SECOND } from '@/core/time/durations'

type Ask = () => Promise<Response>

const noConnection = () => Promise.reject(new TypeError('Network request failed'))
const later = (ask: Ask) => new Promise((done) => setTimeout(done, 3 * SECOND)).then(ask)
const never = new Promise<never>(() => {})
/** The backend has acted, and the phone does not hear of it. */
const unheard = (ask: Ask) => ask().then(noConnection)

type Fates = {
  all?: (ask: Ask) => Promise<Response>
  /**
   * What happens to the next change that is sent; after it, the line is in the condition `then`.
   */
  change?: (ask: Ask) => Promise<Response>
  then?: Condition
}
export type Condition =
  | 'good'
  | 'slow'
  | 'broken'
  | 'loses an answer'
  | 'loses the second answer'
  | 'loses an answer and breaks'

export const conditions: Record<Condition, Fates> = {
  good: {},
  slow: { all: later },
  broken: { all: noConnection },
  'loses an answer': { change: unheard },
  'loses the second answer': { change: (ask) => ask(), then: 'loses an answer' },
  'loses an answer and breaks': { change: unheard, then: 'broken' },
}

/** Lies between the phone and the backend. */
export class Line {
  condition: Condition = 'good'
  private underWay = new Set<Ask>()

  constructor() {
    const fetch = jest.mocked(globalThis.fetch)
    const send = fetch.getMockImplementation()!
    fetch.mockImplementation(async (address, request) => {
      const ask = () => send(address, request)
      if (!String(address).startsWith(buildSettings!.API_HOST)) return ask()
      this.underWay.add(ask)
      return this.carry(ask, request?.method !== 'GET').finally(
        () => this.underWay.delete(ask) || never,
      )
    })
  }

  get isGood() {
    return this.condition === 'good'
  }

  get isIdle() {
    return this.underWay.size === 0
  }

  /** The requests under way still reach the backend, but their answers reach nobody. */
  hangUp() {
    this.underWay.clear()
  }

  private carry(ask: Ask, isChange: boolean): Promise<Response> {
    const { all, change, then = 'good' } = conditions[this.condition]
    if (all) return all(ask)
    if (!change || !isChange) return ask()
    this.condition = then
    return change(ask)
  }
}
