import { number } from 'yup'

import type { TranslationKey } from '@/i18n/types'

/** The rule of a text field that holds a number. An empty one is missing, not zero. */
export const numberField = (notANumber: TranslationKey) =>
  number()
    .transform((_, typed: string) => (typed.trim() ? Number(typed) : undefined))
    .typeError(notANumber)
