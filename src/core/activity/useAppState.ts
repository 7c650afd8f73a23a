import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'
import type { AppStateStatus } from 'react-native'

let reported: AppStateStatus = 'active'

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', (appState) => {
    reported = appState
    onChange()
  })
  return () => subscription.remove()
}

/**
 * "active" at first, then what the phone reports. Each report is drawn at once: React's own state
 * would take a leaving and a return that reach a busy app together for no change at all.
 */
export const useAppState = () => useSyncExternalStore(subscribe, () => reported)
