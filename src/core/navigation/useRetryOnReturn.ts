import { useFocusEffect } from '@react-navigation/native'

import { useLatestCallback } from '@/ui/hooks/useLatestCallback'
import { useRetry } from '../loading/useRetry'

/**
 * A screen that is opened again, or returned to, asks again for what could not be fetched. While it
 * does, its notice of the failure is to be busy as after a press on Retry.
 */
export function useRetryOnReturn(hasFailed: boolean, fetch: () => void) {
  const [isRetrying, retry] = useRetry(fetch)
  useFocusEffect(
    useLatestCallback(() => {
      if (hasFailed) retry()
    }),
  )
  return isRetrying
}
