import { useId } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { retryBegan, retryWasSent } from './actions'
import { getIsRetrying } from './selectors'

/**
 * Fetches again what a notice says is missing. No spinner covers the app meanwhile, whatever the
 * rules of the requests say: on a silent line the rest of the app stays usable, and only the notice
 * is busy.
 */
export function useRetry(fetch: () => void) {
  const noticeId = useId()
  const isRetrying = useSelector(getIsRetrying(noticeId))
  const dispatch = useDispatch()

  function retry() {
    dispatch(retryBegan(noticeId))
    try {
      fetch()
    } finally {
      dispatch(retryWasSent())
    }
  }
  return [isRetrying, retry] as const
}
