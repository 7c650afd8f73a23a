import { createAction } from '@reduxjs/toolkit'

/** Brings the stored permission in step with the phone; `isToggled`: the user asked for it. */
export const requestUserPermission = createAction<{ isToggled: boolean }>('REQUEST_USER_PERMISSION')

/** False while the user has turned reminders off, whatever the phone allows. */
export const setCheckPushPermissions = createAction<{ checkPushPermissions: boolean }>(
  'SET_CHECK_PUSH_PERMISSIONS',
)

/** Notes it when the user has taken the permission away in the phone's settings. */
export const syncDisabledNotificationPermission = createAction(
  'SYNC_DISABLED_NOTIFICATION_PERMISSION',
)
