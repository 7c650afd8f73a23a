import { useFocusEffect } from '@react-navigation/core'
import { useCallback } from 'react'

import { backKey } from '@/platform/backKey'

type Options = {
  /** What the key does instead of going back. */
  onBackEvent?: () => void
  exitApp?: boolean
}

/** Takes the phone's back key over while the screen is in front; without options it does nothing. */
export function useCustomHardwareBackButton({ onBackEvent, exitApp = false }: Options = {}) {
  useFocusEffect(
    useCallback(
      () => backKey.listen(() => (exitApp ? backKey.leaveApp() : onBackEvent?.())),
      [exitApp, onBackEvent],
    ),
  )
}
