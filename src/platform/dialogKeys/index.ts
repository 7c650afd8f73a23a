import { useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'

import type { UseDialogKeys } from './types'

export const useDialogKeys: UseDialogKeys = (_dialog, isOpen, close) => {
  const goBack = useEffectEvent(() => {
    close()
    return true
  })

  useEffect(() => {
    if (!isOpen) return
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => goBack())
    return () => subscription.remove()
  }, [isOpen])
}
