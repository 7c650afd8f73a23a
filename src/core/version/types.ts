export type VersionState = {
  /** The newest version that the backend announces, as "3.12.1"; empty before it has. */
  latest: string
  /** The oldest version that the backend still serves. */
  minimum: string | null
  releaseNotes: string | null
  /** The newest version that the user was offered, or nothing. */
  latestVersionPrompt: string
}

export type WithVersion = { version: VersionState }
