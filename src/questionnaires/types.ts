import type { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import type { LogTime } from '@/core/time/logTime'
import type { OpenCustomEvent, OpenCustomSpec, UnsentAnswers } from './custom/types'

/** One answer to a standard questionnaire, as it is posted. */
export type AnswerLog = {
  logTypeIdentifier: string
  date: LogTime
  data: { value: number | string }
  questionnaireUserEventId?: string
}

export type AnsweredQuestionnaire = {
  questionnaireUserEventId: string
  questionnaireType: string
  date: string
  description: string
  logs: {
    logId: number
    logTypeId: number | string
    logTypeName: string
    logType: string
    data: { value: number | string }
    level?: { about: string }
  }[]
}

/** A restored answer may be a text; the BN20 modal keeps a record. */
export type StoredAnswer = number | string | { value: number; logTypeIdentifier: string }

export type ReturnScreen =
  typeof Route.Dashboard | typeof Route.DailySchedule | typeof StackNavigatorRoute.Dashboard

export type QuestionnaireState = {
  /** The step reached, by the event's id. */
  steps: Partial<Record<string, number>>
  /** By the event's id, and then by the step. */
  answers: Partial<Record<string, Partial<Record<number, StoredAnswer>>>>
  currentQuestionnaireEventId: string
  allQuestionnaires: AnsweredQuestionnaire[]
  questionnaireLoadedFromScreen: ReturnScreen
  customQuestionnaireSpec: OpenCustomSpec
  customQuestionnaireEvent: OpenCustomEvent
  /** By the event's id, the answers to a custom questionnaire that the backend does not have. */
  unsentAnswers: Partial<Record<string, UnsentAnswers>>
  /** An answer to a custom questionnaire is being saved or removed. */
  isRequestActive: boolean
}

export type WithQuestionnaire = { questionnaire: QuestionnaireState }
