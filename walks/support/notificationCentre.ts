import type {
  Event,
  IOSNotificationPermissions,
  Notification,
  TimestampTrigger,
} from 'react-native-notify-kit'

const AUTHORISED = 1
const PRESS = 1

const newPhone = () => ({
  /** As the library numbers it: -1 not asked, 0 denied, 1 authorised. */
  status: AUTHORISED,
  /** What the user answers to the phone's question. */
  answer: AUTHORISED,
  ringsWhenMuted: false,
  canSetExactAlarms: true,
  isBatteryOptimised: false,
  channels: [] as string[],
  planned: new Map<string, { notification: Notification; trigger: TimestampTrigger }>(),
  pressed: undefined as Notification | undefined,
  listeners: new Set<(event: Event) => void>(),
})

/** What the phone knows of the app's notifications. A walk changes it in `prepare`, or on its way. */
export const notificationCentre = newPhone()
export const resetNotificationCentre = () => Object.assign(notificationCentre, newPhone())

/** Tells the listeners, and whoever asks from now on what opened the app. */
export function pressNotification(notification: Notification) {
  notificationCentre.pressed = notification
  for (const listener of notificationCentre.listeners) {
    listener({ type: PRESS, detail: { notification } })
  }
}

const phone = notificationCentre

const settings = () => ({
  authorizationStatus: phone.status,
  android: { alarm: Number(phone.canSetExactAlarms) },
})

/** The native half of the library. */
export const notifyKit = {
  getNotificationSettings: async () => settings(),
  requestPermission: async ({ criticalAlert = false }: IOSNotificationPermissions) => {
    phone.status = phone.answer
    phone.ringsWhenMuted = criticalAlert
    return settings()
  },
  openNotificationSettings: jest.fn(async () => {}),
  openAlarmPermissionSettings: jest.fn(async () => {}),
  openBatteryOptimizationSettings: jest.fn(async () => {}),
  isBatteryOptimizationEnabled: async () => phone.isBatteryOptimised,
  getChannel: async (id: string) => (phone.channels.includes(id) ? { id } : null),
  createChannel: async ({ id }: { id: string }) => phone.channels.push(id),
  createTriggerNotification: async (notification: Notification, trigger: TimestampTrigger) =>
    phone.planned.set(notification.id!, { notification, trigger }),
  getTriggerNotificationIds: async () => [...phone.planned.keys()],
  cancelAllNotifications: jest.fn(async () => phone.planned.clear()),
  cancelTriggerNotifications: async (ids: string[]) =>
    ids.forEach((id) => phone.planned.delete(id)),
  getDisplayedNotifications: async () => [],
  cancelDisplayedNotifications: async () => {},
  getInitialNotification: async () =>
    phone.pressed ? { notification: phone.pressed, pressAction: { id: 'default' } } : null,
  onForegroundEvent(listener: (event: Event) => void) {
    phone.listeners.add(listener)
    return () => phone.listeners.delete(listener)
  },
}
