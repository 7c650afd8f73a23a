import { useEffect } from 'react'
import type { AppStateStatus } from 'react-native'
import { useDispatch } from 'react-redux'

import { appBecameActive, appWentToBackground } from '@/core/activity/actions'
import { persistor } from './persistor'

/** Tells the effect routines when the app comes to the front and when it leaves it. */
export function useActivityCycle(appState: AppStateStatus) {
  const dispatch = useDispatch()

  useEffect(() => {
    if (appState === 'active') dispatch(appBecameActive())
    else persistor.flush()
    if (appState === 'background') dispatch(appWentToBackground())
  }, [appState, dispatch])
}
