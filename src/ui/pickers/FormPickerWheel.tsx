import type { FormFieldFollower } from '../form/useFormField'
import { useFormField } from '../form/useFormField'
import type { Identity } from './options'
import { PickerWheelField } from './PickerWheelField'
import type { PickerWheelFieldProps } from './PickerWheelField'

type Props = Omit<PickerWheelFieldProps, 'onSelectItem' | 'error' | 'onBlur'> &
  FormFieldFollower<Identity> & {
    /** The field's name in the form around it. */
    name: string
  }

/** A picker wheel of the form around it; `selectedItemId` shows while the form has no value. */
export function FormPickerWheel({
  name,
  selectedItemId,
  validateOnTouchImmediately,
  onBlurEffect,
  onChangeEffect,
  ...fieldProps
}: Props) {
  const follower = { validateOnTouchImmediately, onBlurEffect, onChangeEffect }
  const { value, error, touch, change } = useFormField<Identity>(name, follower)
  return (
    <PickerWheelField
      {...fieldProps}
      error={error}
      onBlur={touch}
      onSelectItem={change}
      selectedItemId={value ?? selectedItemId}
    />
  )
}
