import { createReducer } from '@reduxjs/toolkit'

import { nativeHealthKitKey } from '@/platform/healthStore/nativeStore'
import { anotherUserSignedIn } from '../signIn/actions'
import * as actions from './actions'
import { fitBitKey } from './healthApps'
import type { PermissionsState } from './types'

const noQueue = {
  afterSignUpFlow: false,
  shouldAskForPermissions: false,
  permissionsToAskFor: [],
}

const initialState: PermissionsState = {
  ...noQueue,
  healthApps: {
    [nativeHealthKitKey]: { permissionState: 'NOT_SET' },
    [fitBitKey]: { permissionState: 'NOT_SET' },
  },
  isAuthenticatingFitBit: false,
  notifications: { permissionState: 'NOT_SET', modalReminderLastSeen: false },
  batteryOptimisation: { permissionState: 'NOT_SET' },
}

/** What was permitted belongs to the phone: it outlives a sign-out. */
export const permissionsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setShouldAskForPermissions, (state, { payload }) => {
      state.shouldAskForPermissions = true
      state.permissionsToAskFor = payload.permissionsToAskFor
      state.afterSignUpFlow = payload.afterSignUpFlow ?? false
    })
    .addCase(actions.resetShouldAskForPermissions, (state) => ({ ...state, ...noQueue }))
    .addCase(actions.removePermissionToAskFor, ({ permissionsToAskFor }, { payload }) => {
      const place = permissionsToAskFor.indexOf(payload)
      if (place >= 0) permissionsToAskFor.splice(place, 1)
    })
    .addCase(actions.setHealthAppPermission, ({ healthApps }, { payload }) => {
      healthApps[payload.application] = { permissionState: payload.permissionState }
    })
    .addCase(actions.setPushNotificationsPermission, ({ notifications }, { payload }) => {
      notifications.permissionState = payload.permissionState
    })
    .addCase(actions.setModalReminderLastSeen, ({ notifications }, { payload }) => {
      notifications.modalReminderLastSeen = payload.lastSeen
    })
    .addCase(actions.setBatteryOptimisationState, (state, { payload }) => {
      state.batteryOptimisation = payload
    })
    // One person's steps must not flow into the account of the next.
    .addCase(anotherUserSignedIn, (state) => {
      state.healthApps = initialState.healthApps
    })
    .addCase(actions.setIsAuthenticatingFitBit, (state, { payload }) => {
      state.isAuthenticatingFitBit = payload
    }),
)
