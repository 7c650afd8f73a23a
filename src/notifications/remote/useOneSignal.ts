import { useEffect, useEffectEvent } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import {
  getIsAuthenticated,
  getIsMixpanelIdentified,
  getUserEmail,
  getUserId,
} from '@/accounts/user/selectors'
import { getPushNotificationsPermissionBoolean } from '@/core/permissions/selectors'
import { buildSettings } from '@/platform/buildSettings'
import { MixpanelTracker } from '@/platform/eventAnalytics'
import { remotePush } from '@/platform/remotePush'
import { receivedRemotePushNotification } from './actions'

/** Pushes reach a phone only while its user is signed in and wants them. */
function useSubscription() {
  const isGranted = useSelector(getPushNotificationsPermissionBoolean)
  const isWanted = useSelector(getIsAuthenticated) && isGranted
  const dispatch = useDispatch()

  useEffect(() => {
    if (buildSettings.IS_E2E_ENV) return
    if (!isWanted) return remotePush.optOut()
    remotePush.optIn()
    return remotePush.onClick((click) => dispatch(receivedRemotePushNotification(click)))
  }, [dispatch, isWanted])
}

/** The service knows the user by the same id as the event analytics. */
function useIdentity() {
  const isIdentified = useSelector(getIsMixpanelIdentified)
  const userId = useSelector(getUserId)
  const email = useSelector(getUserEmail)

  const introduce = useEffectEvent(() => {
    if (userId === null) return
    MixpanelTracker.set({ $onesignal_user_id: String(userId) })
    remotePush.login(String(userId))
    if (email) remotePush.addEmail(email)
  })
  const forget = useEffectEvent(() => {
    if (email) remotePush.removeEmail(email)
    remotePush.logout()
  })

  useEffect(() => {
    if (buildSettings.IS_E2E_ENV) return
    if (isIdentified) introduce()
    else forget()
  }, [isIdentified])
}

export function useOneSignal() {
  useEffect(() => remotePush.start(), [])
  useSubscription()
  useIdentity()
}
