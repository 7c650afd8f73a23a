import { focusNextField } from '../../platform/focus'
import { useFormField } from '../form/useFormField'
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
  const { value, error, isTouched, touch, change } = useFormField<string>(name)

  const leave = () => {
    touch()
    onBlurEffect?.()
  }
  const type = (text: string) => {
    if (validateOnTouchImmediately && !isTouched) leave()
    onChangeEffect?.(text)
    change(text)
  }
  return (
    <CustomTextInput
      {...(!inputProps.onSubmitEditing && !inputProps.multiline && leadsOn)}
      {...inputProps}
      value={value}
      error={error}
      onBlur={leave}
      onChangeText={type}
    />
  )
}
