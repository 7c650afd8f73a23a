import { createReducer } from '@reduxjs/toolkit'

import { logUserOut } from '@/core/signIn/actions'
import { buildSettings } from '@/platform/buildSettings'
import {
  chatScreenOpened,
  resetChatBotData,
  resetChatBotDataFromIndex,
  setChatBotData,
  setCurrentChatBotFlow,
  setFatigueLastDisplayDate,
  setIsChatBubbleActive,
  setStrugglingLastDisplayDate,
  updateChatBotFlowsList,
} from './actions'
import { groupMessages } from './newReleases/groupMessages'
import { getNewReleasesChatBotDataRequest, getPatientsNumberRequest } from './requests'
import type { ChatBotState, OfferedFlow } from './types'

const initialState: ChatBotState = {
  isChatBubbleActive: false,
  isChatScreenOpen: false,
  currentFlow: null,
  chatBotsList: [],
  neutralConversation: { message: '' },
  fatigue: {},
  medication: {},
  struggling: {},
  fatigueLastDisplayDate: null,
  strugglingLastDisplayDate: null,
  newReleases: {},
  patientsNumber: null,
}

const flowToOpen = (pending: OfferedFlow[]) =>
  pending.length > 1 ? 'multipleChatBots' : (pending[0] ?? null)

function afterChat({ chatBotsList, currentFlow, ...state }: ChatBotState): ChatBotState {
  const pending = chatBotsList.length > 1 ? chatBotsList.filter((flow) => flow !== currentFlow) : []
  return {
    ...initialState,
    chatBotsList: pending,
    currentFlow: flowToOpen(pending),
    isChatBubbleActive: pending.length > 0,
    fatigueLastDisplayDate: state.fatigueLastDisplayDate,
    strugglingLastDisplayDate: state.strugglingLastDisplayDate,
  }
}

export const chatBotReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setIsChatBubbleActive, (state, { payload }) => {
      state.isChatBubbleActive = payload
    })
    .addCase(chatScreenOpened, (state) => {
      state.isChatScreenOpen = true
    })
    .addCase(updateChatBotFlowsList, (state, { payload: flow }) => {
      if (!state.chatBotsList.includes(flow)) state.chatBotsList.unshift(flow)
      state.currentFlow = flowToOpen(state.chatBotsList)
    })
    .addCase(setCurrentChatBotFlow, (state, { payload }) => {
      state.currentFlow = payload
    })
    .addCase(setChatBotData, (state, { payload: { flow, fieldName, fieldValue } }) => {
      state[flow][fieldName] = fieldValue
    })
    .addCase(resetChatBotDataFromIndex, (state, { payload: { flow, index } }) => {
      const kept = Object.entries(state[flow]).filter(([field]) => Number(field) <= index)
      state[flow] = Object.fromEntries(kept)
    })
    .addCase(resetChatBotData, (state, { payload: chatBotsList }) =>
      chatBotsList
        ? { ...state, chatBotsList, currentFlow: null, isChatBubbleActive: false }
        : afterChat(state),
    )
    .addCase(setFatigueLastDisplayDate, (state, { payload }) => {
      state.fatigueLastDisplayDate = payload
    })
    .addCase(setStrugglingLastDisplayDate, (state, { payload }) => {
      state.strugglingLastDisplayDate = payload
    })
    .addCase(getNewReleasesChatBotDataRequest.succeeded, (state, { response: { data } }) => {
      const hasNews = Array.isArray(data) && data.length > 0
      // News never takes the place of a chat that is being read; unread, it comes again.
      if (!hasNews || state.isChatScreenOpen || buildSettings.IS_E2E_ENV) return
      state.isChatBubbleActive = true
      state.currentFlow = 'newReleases'
      state.newReleases = { messagesGroups: groupMessages(data) }
    })
    .addCase(getPatientsNumberRequest.succeeded, (state, { response }) => {
      state.patientsNumber = response.data.patients ?? null
    })
    .addCase(logUserOut, () => initialState),
)
