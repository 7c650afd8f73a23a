import { BackHandler } from 'react-native'

import type { BackKey } from './types'

/** Android's back key; other phones have none. */
export const backKey: BackKey = {
  listen: (onPress) => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      onPress()
      return true
    })
    return () => subscription.remove()
  },
  leaveApp: () => BackHandler.exitApp(),
}
