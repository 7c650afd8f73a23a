import type { MessageGroups } from './newReleases/types'
import type { AnswerRecordName, WithChatBot } from './types'

const NO_GROUPS: MessageGroups = []

export const getIsChatBubbleActive = ({ chatBot }: WithChatBot) => chatBot.isChatBubbleActive
export const getCurrentFlow = ({ chatBot }: WithChatBot) =>
  chatBot.currentFlow ?? 'neutralConversation'
export const getChatBotFlowsList = ({ chatBot }: WithChatBot) => chatBot.chatBotsList

export const getAnswers = ({ chatBot }: WithChatBot, record: AnswerRecordName) => chatBot[record]
export const getNeutralConversationMessage = ({ chatBot }: WithChatBot) =>
  chatBot.neutralConversation.message ?? ''

export const getFatigueFlowLastDisplayDate = ({ chatBot }: WithChatBot) =>
  chatBot.fatigueLastDisplayDate
export const getStrugglingFlowLastDisplayDate = ({ chatBot }: WithChatBot) =>
  chatBot.strugglingLastDisplayDate

export const getNewReleasesMessagesGroups = ({ chatBot }: WithChatBot) =>
  chatBot.newReleases.messagesGroups ?? NO_GROUPS
export const getPatientsNumber = ({ chatBot }: WithChatBot) => chatBot.patientsNumber
