import { nativeHealthKitKey } from '@/platform/healthStore/nativeStore'
import { fitBitKey } from './healthApps'
import type { WithPermissions } from './types'

export const getShouldAskForPermissions = ({ permissions }: WithPermissions) =>
  permissions.shouldAskForPermissions
export const getPermissionsToAskFor = ({ permissions }: WithPermissions) =>
  permissions.permissionsToAskFor
export const getTopLevelPermissionToAskFor = (state: WithPermissions) =>
  getPermissionsToAskFor(state)[0] ?? null

export const getNativeHealthKitPermissionState = ({ permissions }: WithPermissions) =>
  permissions.healthApps[nativeHealthKitKey]?.permissionState ?? 'NOT_SET'
export const getFitBitPermissionState = ({ permissions }: WithPermissions) =>
  permissions.healthApps[fitBitKey]?.permissionState
export const getNativeHealthKitAccessEnabled = (state: WithPermissions) =>
  getNativeHealthKitPermissionState(state) === 'GRANTED'
export const getFitBitAccessEnabled = (state: WithPermissions) =>
  getFitBitPermissionState(state) === 'GRANTED'
export const getIsFitBitBeingAuthenticated = ({ permissions }: WithPermissions) =>
  permissions.isAuthenticatingFitBit

/** Whether the user has not decided yet where the steps come from. */
export const getShouldShowHealthAppsPermissionsModal = (state: WithPermissions) =>
  [getNativeHealthKitPermissionState(state), getFitBitPermissionState(state)].every(
    (permission) => permission !== 'DECLINED' && permission !== 'GRANTED',
  )

export const getPushNotificationsPermissionState = ({ permissions }: WithPermissions) =>
  permissions.notifications.permissionState
export const getPushNotificationsPermissionBoolean = (state: WithPermissions) =>
  getPushNotificationsPermissionState(state) === 'GRANTED'
export const getModalReminderLastSeen = ({ permissions }: WithPermissions) =>
  permissions.notifications.modalReminderLastSeen
export const getBatteryOptimisationPermissionState = ({ permissions }: WithPermissions) =>
  permissions.batteryOptimisation.permissionState
