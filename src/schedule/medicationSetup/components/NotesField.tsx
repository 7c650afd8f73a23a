import type { ComponentProps } from 'react'

import { FormTextInput } from '@/ui/inputs/FormTextInput'

type Props = Omit<ComponentProps<typeof FormTextInput>, 'name'>

export const NotesField = (props: Props) => (
  <FormTextInput
    name="notes"
    autoCapitalize="sentences"
    maxInputHeightThreshold={300}
    multiline
    validateOnTouchImmediately
    {...props}
  />
)
