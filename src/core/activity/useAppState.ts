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
 * "active" at first, then what the phone reports. Each report is drawn at once: React's own state
 * would take a leaving and a return that reach a busy app together for no change at all.
 */
export const useAppState = () => useSyncExternalStore(subscribe, () => reported)
