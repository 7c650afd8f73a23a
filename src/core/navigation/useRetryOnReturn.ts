import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'

import { useLatestCallback } from '@/ui/hooks/useLatestCallback'
import { useAppState } from '../activity/useAppState'
import { useRetry } from '../loading/useRetry'

/**
 * A screen that is opened again, or returned to, also from another app, asks again for what could not
 * be fetched. While it does, its notice of the failure is to be busy as after a press on Retry.
 */
export function useRetryOnReturn(hasFailed: boolean, fetch: () => void) {
  const [isRetrying, retry] = useRetry(fetch)
  const isActive = useAppState() === 'active'
  const retryFailed = useLatestCallback(() => {
    if (hasFailed) retry()
  })
  useFocusEffect(
    useCallback(() => {
      if (isActive) retryFailed()
    }, [isActive, retryFailed]),
  )
  return isRetrying
}
