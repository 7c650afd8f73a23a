import type { TranslationKey } from '@/i18n/types'
import type { AnswerOption, QuestionStep, StandardQuestion } from '../types'

/** Answers that count from 1, in the order of their labels. */
export const optionsOf = (labels: readonly (TranslationKey | undefined)[]): AnswerOption[] =>
  labels.map((label, place) => ({ label, value: place + 1 }))

/** The questions of a list of log types, numbered in its order. */
export const questionsOf = <LogType extends string>(
  logTypes: readonly LogType[],
  titleOf: (logType: LogType) => TranslationKey,
  firstNumber = 1,
) =>
  logTypes.map((logTypeIdentifier, place): StandardQuestion => ({
    index: firstNumber + place,
    logTypeIdentifier,
    title: titleOf(logTypeIdentifier),
  }))

export const answeredBy =
  (answersList: readonly AnswerOption[]) =>
  (question: StandardQuestion): QuestionStep => ({ kind: 'question', question, answersList })
