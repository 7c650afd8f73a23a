import { useEffect, useEffectEvent, useRef } from 'react'
import type { AppStateStatus } from 'react-native'
import { useDispatch } from 'react-redux'

import { crashReporting } from '@/platform/crashReporting'
import { localNotifications } from '@/platform/localNotifications'
import type { NotificationPress } from '@/platform/localNotifications/types'
import { followPhonesPermission } from '../permission/actions'
import { reminderPressed } from './actions'

/** Keeps the permission in step with the phone, and hears of pressed reminders. */
export function useLocalPushNotifications(appState: AppStateStatus) {
  const dispatch = useDispatch()
  const handledIds = useRef(new Set<string>())

  // iOS reports the press that opened the app twice: to `onPress` and by `getOpeningPress`.
  const handlePress = useEffectEvent((press: NotificationPress | null) => {
    if (!press || (press.id && handledIds.current.has(press.id))) return
    if (press.id) handledIds.current.add(press.id)
    dispatch(reminderPressed({ data: press.data }))
  })

  useEffect(() => {
    localNotifications.prepareChannel().catch(() => {})
    return localNotifications.onPress((press) => handlePress(press))
  }, [])

  useEffect(() => {
    if (appState !== 'active') return
    dispatch(followPhonesPermission())
    localNotifications.getOpeningPress().then(
      (press) => handlePress(press),
      (error) => crashReporting.captureException(error, { level: 'warning' }),
    )
  }, [appState, dispatch])
}
