import { isLatest } from '@/core/requests/numbered'
import type { Numbered } from '@/core/requests/numbered'
import type { WithPushNotifications as State } from './types'

export const getPushNotificationsSchedule = (state: State) => state.pushNotifications.schedule
export const isLatestSchedule = (answered: Numbered) => (state: State) =>
  isLatest(answered, state.pushNotifications)
export const getPushDeviceToken = (state: State) => state.pushNotifications.pushDeviceToken
export const getCheckPushPermissions = (state: State) =>
  state.pushNotifications.checkPushPermissions
