/** The current use of the app, from its opening to its closing. */
export type SessionState = {
  /** When it began, as an ISO text. */
  start: string | null
}

export type WithSession = { session: SessionState }
