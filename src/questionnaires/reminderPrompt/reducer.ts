import { createReducer } from '@reduxjs/toolkit'

import {
  setQuestionnairePushNotificationModalLastShownDate,
  setQuestionnairePushNotificationModalStartDay,
} from './actions'
import type { ModalPromptState } from './types'

const initialState: ModalPromptState = {
  pushNotificationModal: { lastShownDate: null, startDay: 0 },
}

/** It outlives a sign-out: the permission that the prompt asks for is the phone's. */
export const modalPromptReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setQuestionnairePushNotificationModalStartDay, (state, { payload }) => {
      state.pushNotificationModal.startDay = payload
    })
    .addCase(setQuestionnairePushNotificationModalLastShownDate, (state, { payload }) => {
      state.pushNotificationModal.lastShownDate = payload
    }),
)
