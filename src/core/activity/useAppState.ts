import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'
import type { AppStateStatus } from 'react-native'

import { goOnInPhonesZone } from '@/platform/phoneZone'

let reported: AppStateStatus = 'active'

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', (appState) => {
    const report = () => {
      reported = appState
      onChange()
    }
    if (appState === 'active') goOnInPhonesZone(report)
    else report()
  })
  return () => subscription.remove()
}

/**
 * "active" at first, then what the phone reports. Each report is drawn at once: a busy app may hear
 * of a leaving and a return together, and React's own state would see no change in that.
 */
export const useAppState = () => useSyncExternalStore(subscribe, () => reported)
