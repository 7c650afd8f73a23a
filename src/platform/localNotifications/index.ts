import { Linking, Platform } from 'react-native'
import notifee, {
  AndroidNotificationSetting,
  EventType,
  AuthorizationStatus as Status,
} from 'react-native-notify-kit'
import type { DisplayedNotification, NotificationSettings } from 'react-native-notify-kit'

import { inTurn } from './inTurn'
import { areCritical, channel, notificationOf, triggerOf } from './nativeForms'
import type { AuthorizationStatus, LocalNotifications } from './types'

const isAndroid = Platform.OS === 'android'

const statuses: Record<Status, AuthorizationStatus> = {
  [Status.AUTHORIZED]: 'authorised',
  [Status.PROVISIONAL]: 'provisional',
  [Status.DENIED]: 'denied',
  [Status.NOT_DETERMINED]: 'notDetermined',
}

const statusIn = ({ authorizationStatus }: NotificationSettings) => statuses[authorizationStatus]

const isReminder = ({ notification }: DisplayedNotification) => !!notification.data?.itemId

const ask = () => notifee.requestPermission({ criticalAlert: areCritical() })

export const localNotifications: LocalNotifications = {
  getAuthorizationStatus: async () => statusIn(await notifee.getNotificationSettings()),
  requestPermission: async () => statusIn(await ask()),
  async requestCriticalAlerts() {
    if (!isAndroid && areCritical()) await ask()
  },
  openSettings: () => (isAndroid ? notifee.openNotificationSettings() : Linking.openSettings()),

  async canSetExactAlarms() {
    if (!isAndroid) return true
    const { android } = await notifee.getNotificationSettings()
    return android.alarm === AndroidNotificationSetting.ENABLED
  },
  openAlarmSettings: () => notifee.openAlarmPermissionSettings(),
  isBatteryOptimised: async () => isAndroid && notifee.isBatteryOptimizationEnabled(),
  openBatterySettings: () => notifee.openBatteryOptimizationSettings(),

  async prepareChannel() {
    if (isAndroid && !(await notifee.getChannel(channel.id))) await notifee.createChannel(channel)
  },
  schedule: (timed) =>
    inTurn(() => notifee.createTriggerNotification(notificationOf(timed), triggerOf(timed))),
  getPendingIds: () => notifee.getTriggerNotificationIds(),
  cancelAll: () => inTurn(() => notifee.cancelAllNotifications()),
  cancelPlannedBut: (keptIds) =>
    inTurn(async () => {
      const planned = await notifee.getTriggerNotificationIds()
      const unwanted = planned.filter((id) => !keptIds.includes(id))
      if (unwanted.length > 0) await notifee.cancelTriggerNotifications(unwanted)
    }),
  cancelShownBut: (stillStands) =>
    inTurn(async () => {
      // The phone also lists what the care team has pushed.
      const shown = (await notifee.getDisplayedNotifications()).filter(isReminder)
      const outdated = shown.map(({ id = '' }) => id).filter((id) => !stillStands(id))
      if (outdated.length > 0) await notifee.cancelDisplayedNotifications(outdated)
    }),

  async getOpeningPress() {
    const opening = await notifee.getInitialNotification()
    return opening?.pressAction ? opening.notification : null
  },
  onPress(listener) {
    if (isAndroid) return () => {}
    return notifee.onForegroundEvent(({ type, detail }) => {
      if (type === EventType.PRESS) listener(detail.notification ?? {})
    })
  },
}
