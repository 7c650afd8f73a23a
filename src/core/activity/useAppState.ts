import { useEffect, useState } from 'react'
import { AppState } from 'react-native'
import type { AppStateStatus } from 'react-native'

/** "active" at first, then what the phone reports. */
export function useAppState() {
  const [appState, setAppState] = useState<AppStateStatus>('active')

  useEffect(() => {
    const subscription = AppState.addEventListener('change', setAppState)
    return () => subscription.remove()
  }, [])

  return appState
}
