import { LogLevel, OneSignal } from 'react-native-onesignal'

import { buildSettings } from '../buildSettings'
import type { RemotePush } from './types'

export const oneSignal = (appId: string): RemotePush => ({
  start() {
    // The verbose log holds the user's address, and what the pushes say.
    if (buildSettings.ENVIRONMENT === 'DEVELOPMENT') OneSignal.Debug.setLogLevel(LogLevel.Verbose)
    OneSignal.initialize(appId)
  },
  optIn: () => OneSignal.User.pushSubscription.optIn(),
  optOut: () => OneSignal.User.pushSubscription.optOut(),
  login: (userId) => OneSignal.login(userId),
  logout: () => OneSignal.logout(),
  addEmail: (email) => OneSignal.User.addEmail(email),
  removeEmail: (email) => OneSignal.User.removeEmail(email),
  onClick(listener) {
    OneSignal.Notifications.addEventListener('click', listener)
    return () => OneSignal.Notifications.removeEventListener('click', listener)
  },
})
