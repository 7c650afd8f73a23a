import type { Instant } from '@/core/time/instants'
import type { MessageGroups } from './newReleases/types'

/** A chat that waits for the user once it is offered, and is kept among the saved chats. */
export type OfferedFlow = 'fatigue' | 'medication' | 'appointment' | 'struggling'

export type FlowType = OfferedFlow | 'newReleases' | 'neutralConversation' | 'multipleChatBots'

/** The appointment flow shares the record of the medication flow. */
export type AnswerRecordName = 'fatigue' | 'medication' | 'struggling'

/** The labels of the chosen options, by the number of a step or of an option. */
export type Answers = Partial<Record<string, string>>

export type ChatBotState = Record<AnswerRecordName, Answers> & {
  /** The Home tab calls attention to a chat. */
  isChatBubbleActive: boolean
  isChatScreenOpen: boolean
  currentFlow: FlowType | null
  /** Offered and not yet read, the newest first. */
  chatBotsList: OfferedFlow[]
  neutralConversation: Answers
  fatigueLastDisplayDate: Instant | null
  strugglingLastDisplayDate: Instant | null
  newReleases: { messagesGroups?: MessageGroups }
  patientsNumber: number | null
}

export type WithChatBot = { chatBot: ChatBotState }
