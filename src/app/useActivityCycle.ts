import { useEffect } from 'react'
import type { AppStateStatus } from 'react-native'
import { useDispatch } from 'react-redux'

import { checkHealthRequest } from '../core/downtime/requests'
import { trackAppLaunch } from '../core/reviewPrompt/actions'
import { persistor } from './persistor'

/** What the app does each time it comes to the front, and when it leaves it. */
export function useActivityCycle(appState: AppStateStatus) {
  const dispatch = useDispatch()

  useEffect(() => {
    if (appState === 'active') {
      dispatch(checkHealthRequest())
      dispatch(trackAppLaunch())
    } else persistor.flush()
  }, [appState, dispatch])
}
