/** A request that a notice of a failure has sent again. */
type Retry = { noticeId: string; request: string }

export type Retries = {
  /** The notice whose requests are just being sent. */
  sentBy: string | null
  underWay: Retry[]
}

export type LoadingState = {
  /** The names of the running requests that the user waits for, one entry a request. */
  activeRequests: string[]
  retries: Retries
}

export type WithLoading = { loading: LoadingState }
