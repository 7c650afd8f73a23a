import { createReducer } from '@reduxjs/toolkit'

import { isEndOf } from '@/core/requests/runs'
import { anotherUserSignedIn } from '@/core/signIn/actions'
import { setContactUsText } from './actions'
import { submitContactUsRequest } from './requests'
import type { ContactUsState } from './types'

const initialState: ContactUsState = { text: '', isSending: false }

export const contactUsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setContactUsText, (state, { payload }) => {
      state.text = payload
    })
    .addCase(submitContactUsRequest, (state) => {
      state.isSending = true
    })
    .addCase(submitContactUsRequest.succeeded, (state, { payload }) => {
      // The user may have gone on typing.
      if (state.text === payload.text) state.text = ''
    })
    .addCase(anotherUserSignedIn, () => initialState)
    .addMatcher(isEndOf([submitContactUsRequest]), (state) => {
      state.isSending = false
    }),
)
