import { useEffect, useRef } from 'react'
import type { AppStateStatus } from 'react-native'
import { useDispatch } from 'react-redux'

import { appBecameActive, appWentToBackground } from '@/core/activity/actions'
import { atEachNewDay } from '@/core/time/atEachNewDay'
import { checkForNewDay } from '@/schedule/calendar/actions'
import { reloadTodaySchedule } from '@/schedule/events/actions'
import { persistor } from './persistor'

/** Tells the effect routines when the app comes to the front, leaves it, or sees a new day there. */
export function useActivityCycle(appState: AppStateStatus) {
  const dispatch = useDispatch()
  const isOpening = useRef(true)

  useEffect(() => {
    if (appState === 'active') dispatch(appBecameActive({ isOpening: isOpening.current }))
    if (appState === 'background') dispatch(appWentToBackground())
    if (appState !== 'active') persistor.flush()
    isOpening.current = false
  }, [appState, dispatch])

  // Whoever is awake at midnight would log on the old day, at the early hour of a night before.
  useEffect(() => {
    if (appState !== 'active') return
    return atEachNewDay(() => {
      dispatch(checkForNewDay())
      dispatch(reloadTodaySchedule())
    })
  }, [appState, dispatch])
}
