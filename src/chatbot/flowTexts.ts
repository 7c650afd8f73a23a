import type { TranslationKey } from '@/i18n/types'
import type { FlowType, OfferedFlow } from './types'

type TextOfEachOffer = Record<OfferedFlow, TranslationKey>

/** The teasers on the home screen. */
export const bubbleMessageScheme: TextOfEachOffer & Partial<Record<FlowType, TranslationKey>> = {
  fatigue: 'app.chats.fatigue.message',
  medication: 'app.chats.medication.message',
  appointment: 'app.chats.appointment.message',
  struggling: 'app.chats.struggling.message',
  newReleases: 'app.chats.newReleases.message',
}

/** The previews of saved chats. */
export const messages: TextOfEachOffer = {
  ...bubbleMessageScheme,
  struggling: 'app.chats.struggling.alternateMessage',
}

export const chatBotFlowNamesScheme: TextOfEachOffer = {
  fatigue: 'app.chats.fatigue.name',
  medication: 'app.chats.medication.name',
  appointment: 'app.chats.appointment.name',
  struggling: 'app.chats.struggling.name',
}
