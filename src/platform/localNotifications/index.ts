import { Linking, Platform } from 'react-native'
import notifee, { AuthorizationStatus as Status } from 'react-native-notify-kit'
import type { NotificationSettings } from 'react-native-notify-kit'

import type { AuthorizationStatus, LocalNotifications } from './types'

const statuses: Record<Status, AuthorizationStatus> = {
  [Status.AUTHORIZED]: 'authorised',
  [Status.PROVISIONAL]: 'provisional',
  [Status.DENIED]: 'denied',
  [Status.NOT_DETERMINED]: 'notDetermined',
}

const statusIn = ({ authorizationStatus }: NotificationSettings) => statuses[authorizationStatus]

export const localNotifications: LocalNotifications = {
  getAuthorizationStatus: async () => statusIn(await notifee.getNotificationSettings()),
  requestPermission: async () => statusIn(await notifee.requestPermission()),
  openSettings: () =>
    Platform.OS === 'ios' ? Linking.openSettings() : notifee.openNotificationSettings(),
  cancelAll: () => notifee.cancelAllNotifications(),
}
