import type { WithPushNotifications as State } from './types'

export const getPushNotificationsSchedule = (state: State) => state.pushNotifications.schedule
/** Reminders that are under way shall not be overtaken: whatever was just changed would wait longer. */
export const getShallFollowSchedule = ({ pushNotifications }: State) =>
  pushNotifications.areOlderThanSchedule && !pushNotifications.areAwaited
export const getPushDeviceToken = (state: State) => state.pushNotifications.pushDeviceToken
export const getCheckPushPermissions = (state: State) =>
  state.pushNotifications.checkPushPermissions
