import { createReducer } from '@reduxjs/toolkit'

import { endOfLatestRun, isOvertaken } from '@/core/requests/runs'
import { anotherUserSignedIn, logUserOut } from '@/core/signIn/actions'
import { getScheduleEventsRequest } from '@/schedule/events/requests'
import { setCheckPushPermissions } from './permission/actions'
import { remindersLeft } from './reminders/actions'
import { getPushNotificationsScheduleRequest } from './reminders/requests'
import { setPushDeviceToken } from './remote/actions'
import type { PushNotificationsState } from './types'

const initialState: PushNotificationsState = {
  schedule: [],
  areAwaited: false,
  areOlderThanSchedule: false,
  pushDeviceToken: null,
  hasSentDeviceToken: false,
  checkPushPermissions: true,
}

export const pushNotificationsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getScheduleEventsRequest, (state) => {
      state.areOlderThanSchedule = true
    })
    .addCase(getPushNotificationsScheduleRequest, (state) => {
      state.areAwaited = true
      state.areOlderThanSchedule = false
    })
    .addCase(getPushNotificationsScheduleRequest.succeeded, (state, answer) => {
      // A slow answer from before a change would bring back a stopped medicine, or a dose that is taken.
      if (!isOvertaken(answer)) state.schedule = answer.response.data
    })
    .addCase(remindersLeft, (state, { payload }) => {
      state.schedule = payload
    })
    .addCase(setPushDeviceToken, (state, { payload }) => {
      state.pushDeviceToken = payload
      state.hasSentDeviceToken = true
    })
    .addCase(setCheckPushPermissions, (state, { payload }) => {
      state.checkPushPermissions = payload.checkPushPermissions
    })
    // The phone's next user has not turned reminders off.
    .addCase(anotherUserSignedIn, (state) => {
      state.checkPushPermissions = true
    })
    .addCase(logUserOut, (state) => ({ ...state, schedule: [], hasSentDeviceToken: false }))
    .addMatcher(endOfLatestRun(getPushNotificationsScheduleRequest).match, (state) => {
      state.areAwaited = false
    }),
)
