import type { TranslationKey } from '@/i18n/types'

export type StandardQuestionnaireId = 'EQ5D' | 'BN20' | 'FACTG' | 'QLQC30'

export type AnswerOption = { label?: TranslationKey; value: number }

export type SeverityDegree = { from: number; to: number; text?: TranslationKey }

export type StandardQuestion = {
  /** The number that the user sees. */
  index: number
  /** Under which the answer is posted, and comes back. */
  logTypeIdentifier: string
  title: TranslationKey
  subtitle?: TranslationKey
  severityDegrees?: readonly SeverityDegree[]
}

export type WelcomeTexts = {
  logo?: 'leaf' | 'waves'
  title: TranslationKey
  instructions: readonly TranslationKey[]
  notice: TranslationKey
}

export type QuestionStep = {
  kind: 'question' | 'gradedQuestion'
  question: StandardQuestion
  answersList: readonly AnswerOption[]
}

export type Step =
  | { kind: 'takePart'; subtitle: TranslationKey }
  | ({ kind: 'welcome' } & WelcomeTexts)
  | QuestionStep
  | { kind: 'info'; title: TranslationKey }
  | { kind: 'healthTodayDescription' }
  | { kind: 'healthToday'; question: StandardQuestion }

/** The steps in their order. Answers are stored on phones under a step's index: never move one. */
export type QuestionnaireScheme = readonly Step[]

/** What a screen or a modal hands to whichever step it draws. */
export type StepProps = {
  /** The total of the counter. */
  amountOfSteps: number
  selectedAnswer?: number
  isLastStep: boolean
  /** `onDone` is called when the step may be used again, whether it was left or not. */
  onNextPress: (onDone?: () => void) => void
  onBackPress: () => void
  onSelectAnswer: (value: number) => void
  onDismissPress?: () => void
}
