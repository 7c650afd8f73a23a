import { useFormField } from '../form/useFormField'
import type { FormFieldFollower } from '../form/useFormField'
import { DatePicker } from './DatePicker'
import type { DatePickerProps } from './DatePicker'

type Props = Omit<DatePickerProps, 'value' | 'error' | 'onChange' | 'onClose'> &
  FormFieldFollower<string> & {
    /** The field's name in the form around it. */
    name: string
  }

/** A date of the form around it, whose field holds an ISO text in UTC. */
export function FormDatePicker({
  name,
  validateOnTouchImmediately,
  onBlurEffect,
  onChangeEffect,
  ...pickerProps
}: Props) {
  const { value, error, touch, change } = useFormField<string>(name, {
    validateOnTouchImmediately,
    onBlurEffect,
    onChangeEffect,
  })
  return (
    <DatePicker {...pickerProps} value={value} error={error} onChange={change} onClose={touch} />
  )
}
