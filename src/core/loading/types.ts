export type LoadingState = {
  /** The names of the running requests that the user waits for, one entry a request. */
  activeRequests: string[]
}

export type WithLoading = { loading: LoadingState }
