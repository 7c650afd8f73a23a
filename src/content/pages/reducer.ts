import { createReducer } from '@reduxjs/toolkit'

import {
  clearContent,
  getContent,
  setKQVTVideoComponentSeenFirstTime,
  setKQVTVideoLink,
} from './actions'
import { getContentRequest } from './requests'
import type { ContentState } from './types'

const initialState: ContentState = {
  pages: {},
  shownLink: null,
  videoKQVT: '',
  dateSeenKQVTVideoComponent: '',
}

export const contentReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getContentRequest.succeeded, (state, { payload, response }) => {
      state.pages[payload.contentLink] = response.data
    })
    .addCase(getContent, (state, { payload }) => {
      state.shownLink = payload.contentLink
    })
    .addCase(clearContent, (state) => {
      state.shownLink = null
    })
    .addCase(setKQVTVideoLink, (state, { payload }) => {
      state.videoKQVT = payload
    })
    .addCase(setKQVTVideoComponentSeenFirstTime, (state, { payload }) => {
      state.dateSeenKQVTVideoComponent = payload
    }),
)
