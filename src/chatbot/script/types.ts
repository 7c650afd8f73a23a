import type { TranslationKey } from '@/i18n/types'
import type { AnswerRecordName, Answers } from '../types'

/** What is more than a text, such as a picture or a card; the flow's container says what draws it. */
type Shown<Extra> = { shows: Extra }

export type Paragraph<Extra = string> =
  | TranslationKey
  /** The lines of a list, below the one that leads in to them. */
  | { leadIn?: TranslationKey; lines: TranslationKey[]; isHighlighted?: boolean }
  | Shown<Extra>

export type Option = {
  label: TranslationKey
  leadsTo: number
  /**
   * A topic is remembered under this number and only ever adds its step. Without it, the option is
   * the reply to its step, and another reply takes back what followed.
   */
  topicId?: number
}

export type Step<Extra = string> = {
  /** Each list is a bubble of paragraphs; what is shown outside a list stands between bubbles. */
  says: (Paragraph<Extra>[] | Shown<Extra>)[]
  options: Option[]
  /** The order of the options, where it depends on the conversation so far. */
  arrange?: (options: Option[], answers: Answers) => Option[]
}

export type Script<Extra = string> = {
  record: AnswerRecordName
  /** "anythingElse" ends a chat: the user may write to the team, or leave. */
  steps: Record<number, Step<Extra> | 'anythingElse'>
}
