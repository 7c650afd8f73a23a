/** What the phone allows the app's notifications. Provisional ones arrive quietly, on iOS. */
export type AuthorizationStatus = 'authorised' | 'provisional' | 'denied' | 'notDetermined'

/** What a notification gives back when it is pressed. */
export type NotificationData = { deepLink: string; itemId: string; eventType: string }

export type TimedNotification = {
  /** A second notification with the same id replaces the first. */
  id: string
  body: string
  /** In milliseconds since the epoch. */
  timestamp: number
  data: NotificationData
}

/** The data may stem from an earlier release of the app. */
export type NotificationPress = { id?: string; data?: Record<string, unknown> }

export type LocalNotifications = {
  getAuthorizationStatus: () => Promise<AuthorizationStatus>
  /** Shows the phone's own question. */
  requestPermission: () => Promise<AuthorizationStatus>
  /** Asks an iPhone's user once, also one who allowed notifications to an earlier release. */
  requestCriticalAlerts: () => Promise<void>
  /** Opens the page of the phone's settings on which the user allows them. */
  openSettings: () => Promise<void>

  /** Only Android can refuse alarms that ring on the minute, and hold them back to save power. */
  canSetExactAlarms: () => Promise<boolean>
  openAlarmSettings: () => Promise<void>
  isBatteryOptimised: () => Promise<boolean>
  openBatterySettings: () => Promise<void>

  /** Android shows nothing without a channel. */
  prepareChannel: () => Promise<void>
  schedule: (notification: TimedNotification) => Promise<void>
  getPendingIds: () => Promise<string[]>
  /** Removes those that are shown, those that are planned, and one that is being planned. */
  cancelAll: () => Promise<void>
  /** Removes the planned ones, but for those with these ids. */
  cancelPlannedBut: (keptIds: string[]) => Promise<void>
  /** Removes those that are shown, but for those that still stand. */
  cancelShownBut: (stillStands: (id: string) => boolean) => Promise<void>

  /** The press that opened the app or brought it to the front. It may be told more than once. */
  getOpeningPress: () => Promise<NotificationPress | null>
  /** Tells of presses while the app runs, except on Android. Gives back the way to stop. */
  onPress: (listener: (press: NotificationPress) => void) => () => void
}
