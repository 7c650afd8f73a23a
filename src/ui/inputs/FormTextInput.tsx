import { focusNextField } from '@/platform/focus'
import { useFormField } from '../form/useFormField'
import type { FormFieldFollower } from '../form/useFormField'
import { CustomTextInput } from './CustomTextInput'
import type { CustomTextInputProps } from './textInputProps'

type Props = Omit<CustomTextInputProps, 'value' | 'error' | 'onChangeText' | 'onBlur'> &
  FormFieldFollower<string> & {
    /** The field's name in the form around it. */
    name: string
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
  validateOnTouchImmediately,
  onBlurEffect,
  onChangeEffect,
  ...inputProps
}: Props) {
  const follower = { validateOnTouchImmediately, onBlurEffect, onChangeEffect }
  const { value, error, touch, change } = useFormField<string>(name, follower)

  return (
    <CustomTextInput
      {...(!inputProps.onSubmitEditing && !inputProps.multiline && leadsOn)}
      {...inputProps}
      value={value}
      error={error}
      onBlur={touch}
      onChangeText={change}
    />
  )
}
