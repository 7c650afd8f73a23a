import { createAction } from '@reduxjs/toolkit'

import type { Instant } from '@/core/time/instants'
import type { AnswerRecordName, FlowType, OfferedFlow } from './types'

export const setIsChatBubbleActive = createAction<boolean>('SET_IS_CHAT_BUBBLE_ACTIVE')
export const updateChatBotFlowsList = createAction<OfferedFlow>('UPDATE_CHAT_BOT_FLOWS_LIST')
export const setCurrentChatBotFlow = createAction<FlowType>('SET_CURRENT_CHAT_BOT_FLOW')
export const chatScreenOpened = createAction('CHAT_SCREEN_OPENED')

export const setChatBotData = createAction<{
  flow: AnswerRecordName | 'neutralConversation'
  fieldName: string
  fieldValue: string
}>('SET_CHAT_BOT_DATA')

/** Forgets the answers that are kept under a higher number. */
export const resetChatBotDataFromIndex = createAction<{ flow: AnswerRecordName; index: number }>(
  'RESET_CHAT_BOT_DATA_FROM_INDEX',
)

/** Without a list, the current chat is over. With one, no chat is current and only these wait. */
export const resetChatBotData = createAction<OfferedFlow[] | undefined>('RESET_CHAT_BOT_DATA')

export const setFatigueLastDisplayDate = createAction<Instant>('SET_FATIGUE_LAST_DISPLAY_DATE')
export const setStrugglingLastDisplayDate = createAction<Instant>(
  'SET_STRUGGLING_LAST_DISPLAY_DATE',
)
