import type { WithPushNotifications as State } from './types'

export const getPushNotificationsSchedule = (state: State) => state.pushNotifications.schedule
export const getPushDeviceToken = (state: State) => state.pushNotifications.pushDeviceToken
export const getCheckPushPermissions = (state: State) =>
  state.pushNotifications.checkPushPermissions
