import { createAction } from '@reduxjs/toolkit'

/** The user wants notifications. */
export const requestUserPermission = createAction('REQUEST_USER_PERMISSION')

/** Brings the stored permission in step with the phone, which the first time asks for it. */
export const followPhonesPermission = createAction('FOLLOW_PHONES_PERMISSION')

/** False while the user has turned reminders off, whatever the phone allows. */
export const setCheckPushPermissions = createAction<{ checkPushPermissions: boolean }>(
  'SET_CHECK_PUSH_PERMISSIONS',
)
