import type { ComponentProps } from 'react'

import { formatWithoutBlanks } from './formatters'
import { FormTextInput } from './FormTextInput'

/** A field of the form around it for an e-mail address. */
export const FormEmailInput = (props: ComponentProps<typeof FormTextInput>) => (
  <FormTextInput autoCorrect={false} inputMode="email" transform={formatWithoutBlanks} {...props} />
)
