import type { Instant } from '@/core/time/instants'

export type ModalPromptState = {
  pushNotificationModal: {
    lastShownDate: Instant | null
    /** In how many days the first upcoming questionnaire started, when the prompt was last shown. */
    startDay: number
  }
}

export type WithModalPrompt = { modalPrompt: ModalPromptState }
