import type { Instant } from '../time/instants'

/** The current use of the app, from its opening to its closing. */
export type SessionState = {
  /** When it began. */
  start: Instant | null
  /** When the user went to another app, and is still there. */
  leftAt: Instant | null
}

export type WithSession = { session: SessionState }
