import type { TranslationKey } from '@/i18n/types'
import type { AnswerOption } from '../types'

/** Answers that count from 1, in the order of their labels. */
export const optionsOf = (labels: readonly (TranslationKey | undefined)[]): AnswerOption[] =>
  labels.map((label, place) => ({ label, value: place + 1 }))
