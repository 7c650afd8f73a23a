import { yupResolver } from '@hookform/resolvers/yup'
import type { AnyObjectSchema } from 'yup'

import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'

/** The texts that a form with this schema shows under its fields. */
export async function formErrors(schema: AnyObjectSchema, values: object) {
  const { errors } = await yupResolver(schema)(values, undefined, {
    fields: {},
    shouldUseNativeValidation: false,
  })
  return Object.values(errors).map((error) => I18n.t(error?.message as TranslationKey))
}
