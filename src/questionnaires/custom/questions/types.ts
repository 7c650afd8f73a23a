import type { QuestionAnswer } from '../types'

export type QuestionProps = {
  questionTitle: string
  questionAnswer: QuestionAnswer
  setQuestionAnswer: (answer: QuestionAnswer) => void
  /** A change made while the answer is on its way would be shown, and never sent. */
  isBusy: boolean
}
