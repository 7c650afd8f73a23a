import { useFocusEffect } from '@react-navigation/native'

import { useLatestCallback } from '@/ui/hooks/useLatestCallback'

/** A screen that is opened again, or returned to, asks again for what could not be fetched. */
export function useRetryOnReturn(hasFailed: boolean, retry: () => void) {
  useFocusEffect(
    useLatestCallback(() => {
      if (hasFailed) retry()
    }),
  )
}
