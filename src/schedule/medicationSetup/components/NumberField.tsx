import type { ComponentProps } from 'react'
import { Keyboard } from 'react-native'

import { FormTextInput } from '@/ui/inputs/FormTextInput'

export const NumberField = (props: ComponentProps<typeof FormTextInput>) => (
  <FormTextInput
    keyboardType="numeric"
    onSubmitEditing={Keyboard.dismiss}
    returnKeyType="done"
    {...props}
  />
)
