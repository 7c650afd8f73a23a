import { AlarmType, AndroidImportance, TriggerType } from 'react-native-notify-kit'
import type { AndroidChannel, Notification, TimestampTrigger } from 'react-native-notify-kit'

import { buildSettings } from '../buildSettings'
import type { TimedNotification } from './types'

const ANDROID_NOTIFICATION_CHANNEL_NAME = 'TORVANEL_PN_CHANNEL_V1'

// The library refuses a moment that is not ahead. iOS drops one that has gone by when it arrives,
// and it arrives without its fraction of a second.
const SHORTEST_NOTICE = 2000

/** Whether reminders ring on a muted iPhone, if its user allows it. */
export const areCritical = () => !!buildSettings.CRITICAL_ALERTS

export const channel: AndroidChannel = {
  id: ANDROID_NOTIFICATION_CHANNEL_NAME,
  name: ANDROID_NOTIFICATION_CHANNEL_NAME,
  importance: AndroidImportance.HIGH,
  sound: 'default',
  vibration: true,
  bypassDnd: true,
}

export const notificationOf = ({ id, body, data }: TimedNotification): Notification => ({
  id,
  body,
  data,
  android: {
    channelId: channel.id,
    // The name under which Expo registers the app's root.
    pressAction: { id: data.itemId || id, mainComponent: 'main' },
    importance: AndroidImportance.HIGH,
    lightUpScreen: true,
    // Made from assets/notification-icon.png, by app.config.ts.
    smallIcon: 'reminder',
  },
  ios: { critical: areCritical(), interruptionLevel: 'timeSensitive', sound: 'default' },
})

export const triggerOf = ({ timestamp }: TimedNotification): TimestampTrigger => ({
  type: TriggerType.TIMESTAMP,
  timestamp: Math.max(timestamp, Date.now() + SHORTEST_NOTICE),
  // An alarm clock rings while the phone is idle too.
  alarmManager: { type: AlarmType.SET_ALARM_CLOCK },
})
