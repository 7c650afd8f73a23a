import type {
  CustomQuestionnaireAnswer,
  CustomQuestionnaireSpec,
} from '@/questionnaires/custom/types'
import type { AnswerLog } from '@/questionnaires/types'
import type { QuestionnaireEvent } from '@/schedule/events/types'

export type KeptLog = AnswerLog & { logId: number }
export type KeptAnswer = CustomQuestionnaireAnswer & { questionnaireUserEventId: string }

export type Questionnaires = {
  /** As they were scheduled; their progress is worked out from the answers. */
  events: QuestionnaireEvent[]
  specs: CustomQuestionnaireSpec[]
  /** The answers to standard questionnaires, oldest first, repeats too. */
  logs: KeptLog[]
  /** The answers to custom questionnaires, in the order in which they were saved. */
  answers: KeptAnswer[]
  idsGiven: number
}
