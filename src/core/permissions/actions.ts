import { createAction } from '@reduxjs/toolkit'

import type { Steering } from '../requests/types'
import type { HealthApp, Permission, PermissionState } from './types'

type NewState = { permissionState: PermissionState }

/** Shows these prompts one after the other, in place of those that still wait. */
export const setShouldAskForPermissions = createAction<{
  permissionsToAskFor: Permission[]
  afterSignUpFlow?: boolean
}>('SET_SHOULD_ASK_FOR_PERMISSIONS')
/** A prompt is done, whatever the user chose; it never closes itself. */
export const finishedAskingForPermission = createAction<Permission>(
  'FINISHED_ASKING_FOR_PERMISSION',
)
export const removePermissionToAskFor = createAction<Permission>('REMOVE_PERMISSION_TO_ASK_FOR')
export const resetShouldAskForPermissions = createAction('RESET_SHOULD_ASK_FOR_PERMISSIONS')

/** The account is told of it in the manner that comes with it. */
export const setHealthAppPermission = createAction<
  { application: HealthApp } & NewState & Steering
>('SET_HEALTH_APP_PERMISSION')
export const setIsAuthenticatingFitBit = createAction<boolean>('SET_IS_AUTHENTICATING_FIT_BIT')
export const setPushNotificationsPermission = createAction<NewState>(
  'SET_PUSH_NOTIFICATIONS_PERMISSION',
)
export const setBatteryOptimisationState = createAction<NewState>('SET_BATTERY_OPTIMISATION_STATE')
export const setModalReminderLastSeen = createAction<{ lastSeen: string }>(
  'SET_MODAL_REMINDER_LAST_SEEN',
)
