import { number } from 'yup'

import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'

/** The rule of a text field that holds a number. An empty one is missing, not zero. */
export const numberField = (notANumber: TranslationKey) =>
  number()
    .transform((_, typed: string) => (typed.trim() ? Number(typed) : undefined))
    .typeError(notANumber)

const LARGEST = 999

/** For `max`. A field that cut a longer number to three digits would take "1120" for 112. */
export const threeDigits = [
  LARGEST,
  () => I18n.t('app.general.errors.atMost', { limit: LARGEST }),
] as const
