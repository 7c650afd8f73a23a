import { useController } from 'react-hook-form'

import { focusNextField } from '../../platform/focus'
import { CustomTextInput } from './CustomTextInput'
import type { CustomTextInputProps } from './CustomTextInput'

type Props = Omit<CustomTextInputProps, 'value' | 'error' | 'onChangeText' | 'onBlur'> & {
  /** The field's name in the form around it. */
  name: string
  /** Shows the error from the first typed character on, not only after the field was left. */
  validateOnTouchImmediately?: boolean
  onBlurEffect?: () => void
  onChangeEffect?: (text: string) => void
}

// Without an action of its own the return key leads on, and the keyboard stays.
const leadsOn = {
  onSubmitEditing: focusNextField,
  returnKeyType: 'next',
  submitBehavior: 'submit',
} as const

/** A text field of the form around it; its error shows once the field was left. */
export function FormTextInput({
  name,
  validateOnTouchImmediately = false,
  onBlurEffect,
  onChangeEffect,
  ...inputProps
}: Props) {
  const { field, fieldState } = useController({ name })

  const leave = () => {
    field.onBlur()
    onBlurEffect?.()
  }
  const change = (text: string) => {
    if (validateOnTouchImmediately && !fieldState.isTouched) leave()
    onChangeEffect?.(text)
    field.onChange(text)
  }
  return (
    <CustomTextInput
      {...(!inputProps.onSubmitEditing && !inputProps.multiline && leadsOn)}
      {...inputProps}
      value={field.value}
      error={fieldState.isTouched ? fieldState.error?.message : undefined}
      onBlur={leave}
      onChangeText={change}
    />
  )
}
