import { useEffect } from 'react'
import type { AppStateStatus } from 'react-native'
import { useDispatch } from 'react-redux'

import { appBecameActive, appWentToBackground } from '@/core/activity/actions'
import { atEachNewDay } from '@/core/time/atEachNewDay'
import { checkForNewDay } from '@/schedule/calendar/actions'
import { persistor } from './persistor'

/** Tells the effect routines when the app comes to the front, leaves it, or sees a new day there. */
export function useActivityCycle(appState: AppStateStatus) {
  const dispatch = useDispatch()

  useEffect(() => {
    if (appState === 'active') dispatch(appBecameActive())
    else persistor.flush()
    if (appState === 'background') dispatch(appWentToBackground())
  }, [appState, dispatch])

  // Whoever is awake at midnight would log on the old day, at the early hour of a night before.
  useEffect(() => {
    if (appState === 'active') return atEachNewDay(() => dispatch(checkForNewDay()))
  }, [appState, dispatch])
}
