import { createReducer } from '@reduxjs/toolkit'

import { isOutdated } from '@/core/requests/runs'
import { anotherUserSignedIn, logUserOut } from '@/core/signIn/actions'
import { logMedicationBulkRequest, logMedicationRequest } from '@/schedule/events/requests'
import { setCheckPushPermissions } from './permission/actions'
import { itemOf } from './reminders/nextReminders'
import { getPushNotificationsScheduleRequest } from './reminders/requests'
import { setPushDeviceToken } from './remote/actions'
import type { PushNotificationsState } from './types'

const initialState: PushNotificationsState = {
  schedule: [],
  pushDeviceToken: null,
  hasSentDeviceToken: false,
  checkPushPermissions: true,
}

/** Nobody shall be reminded of a dose that is taken, however long the next schedule is in coming. */
function dropRemindersOf(state: PushNotificationsState, ...doses: { medicationEventId: string }[]) {
  const ids = doses.map(({ medicationEventId }) => String(medicationEventId))
  state.schedule = state.schedule.filter((reminder) => {
    const { type, id } = itemOf(reminder)
    return type !== 'medication' || !ids.includes(id)
  })
}

export const pushNotificationsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getPushNotificationsScheduleRequest.succeeded, (state, answer) => {
      // A slow answer from before a change would bring a stopped medicine back.
      if (!isOutdated(answer)) state.schedule = answer.response.data
    })
    .addCase(logMedicationRequest.succeeded, (state, { payload }) =>
      dropRemindersOf(state, payload),
    )
    .addCase(logMedicationBulkRequest.succeeded, (state, { payload }) =>
      dropRemindersOf(state, ...payload.medicationEvents),
    )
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
    .addCase(logUserOut, (state) => ({ ...state, schedule: [], hasSentDeviceToken: false })),
)
