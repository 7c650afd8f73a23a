/** One reminder, as the backend has worked it out. */
export type NotificationScheduleItem = {
  /** The instant at which it fires. */
  date: string
  message: string
  links: {
    /** Ends in the kind of the event and its id: ".../medication/17". */
    taken: string
    /** The link that a press opens. */
    default: string
  }
}

export type PushNotificationsState = {
  schedule: NotificationScheduleItem[]
  /** Whether the reminders are under way. */
  areAwaited: boolean
  /** Whether a schedule was asked for since the reminders were: it may know of newer changes. */
  areOlderThanSchedule: boolean
  pushDeviceToken: string | null
  hasSentDeviceToken: boolean
  checkPushPermissions: boolean
}

export type WithPushNotifications = { pushNotifications: PushNotificationsState }
