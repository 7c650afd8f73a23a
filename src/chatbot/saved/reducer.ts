import { createReducer } from '@reduxjs/toolkit'

import { anotherUserSignedIn } from '@/core/signIn/actions'
import { updateChatBotFlowsList } from '../actions'
import { removeSavedChat } from './actions'
import type { SavedState } from './types'

const initialState: SavedState = { chats: [] }

export const savedReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(updateChatBotFlowsList, (state, { payload: flow }) => {
      if (!state.chats.includes(flow)) state.chats.unshift(flow)
    })
    .addCase(removeSavedChat, (state, { payload: removed }) => {
      state.chats = state.chats.filter((flow) => flow !== removed)
    })
    .addCase(anotherUserSignedIn, () => initialState),
)
