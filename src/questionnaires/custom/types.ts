import type { Instant } from '@/core/time/instants'

export type CustomQuestionType =
  'choice' | 'multipleStringChoice' | 'date' | 'freeText' | 'range' | 'helpText'

export type CustomQuestionnaireAnswerOption = {
  label: string
  value: string | number
  /** The `index` of the question that follows; 0 and null mean the next in order. */
  nextQuestion?: number | null
}

export type CustomQuestionnaireRangeBound = { label: string; value: number }

export type CustomQuestionnaireQuestion = {
  id: string
  /** Its place in the list, from 1. */
  index: number
  type: CustomQuestionType
  title: string
  subtitle?: string
  required: boolean
  data?: {
    answers?: CustomQuestionnaireAnswerOption[]
    minimum?: CustomQuestionnaireRangeBound
    maximum?: CustomQuestionnaireRangeBound
    /** Markdown. */
    text?: string[]
    imageUrl?: string
  }
}

/** A questionnaire that the backend defines. */
export type CustomQuestionnaireSpec = {
  id: string
  title: string
  /** Markdown. */
  introductionText: string
  completionText: string
  imageUrl: string
  questions: CustomQuestionnaireQuestion[]
}

export type CustomQuestionnaireAnswer = { id: string; questionId: string; answer: string | null }

/** The answer on screen, which may not be saved yet. */
export type QuestionAnswer = Pick<CustomQuestionnaireAnswerOption, 'nextQuestion'> & {
  value: string | number | null
}

export type CustomQuestionnaireEvent = {
  questionnaireUserEventId: string
  questionnaireTypeId: string
  /** In the order in which they were saved. */
  answers: CustomQuestionnaireAnswer[]
  percentComplete: number
  date: string
  day: number
  responseWindow: number
  status: string
  description: string
  questionnaireType: string
  projectName: string
  projectUuid: string
  projectDescription: string | null
  projectImageUrl: string
  dateConsentRevoked: Instant | null
}

export type OpenCustomSpec = CustomQuestionnaireSpec & {
  questionsMap: Partial<Record<string, CustomQuestionnaireQuestion>>
}

/** Only `answersMap` and `path` follow what the user saves and removes. */
export type OpenCustomEvent = CustomQuestionnaireEvent & {
  answersMap: Partial<Record<string, CustomQuestionnaireAnswer>>
  /** The ids of the answered questions, in the order in which the user came by them. */
  path: string[]
  /** The reply to a change was lost, or did not tell the answer's id: only the backend knows it. */
  isInDoubt?: boolean
}

export type QuestionPage = {
  type: CustomQuestionType
  properties: { 'Questionnaire name': string; 'Questionnaire number': number }
}

/** By the question's id. */
export type UnsentAnswers = Partial<Record<string, CustomQuestionnaireAnswer['answer']>>
