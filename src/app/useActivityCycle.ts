import { useEffect } from 'react'
import type { AppStateStatus } from 'react-native'
import { useDispatch } from 'react-redux'

import { checkHealthRequest } from '../core/downtime/requests'
import { persistor } from './persistor'

/** What the app does each time it comes to the front, and when it leaves it. */
export function useActivityCycle(appState: AppStateStatus) {
  const dispatch = useDispatch()

  useEffect(() => {
    if (appState === 'active') dispatch(checkHealthRequest())
    else persistor.flush()
  }, [appState, dispatch])
}
