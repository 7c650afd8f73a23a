import { toWallTime } from '@/core/time/wallTime'
import type { WallTime } from '@/core/time/wallTime'
import { useFormField } from '../form/useFormField'
import type { FormFieldFollower } from '../form/useFormField'
import { DatePicker } from './DatePicker'
import type { DatePickerProps } from './DatePicker'

type Props = Omit<DatePickerProps, 'value' | 'error' | 'onChange' | 'onClose'> &
  FormFieldFollower<WallTime> & {
    /** The field's name in the form around it. */
    name: string
  }

/** A date or time of the form around it. */
export function FormDatePicker({
  name,
  validateOnTouchImmediately,
  onBlurEffect,
  onChangeEffect,
  ...pickerProps
}: Props) {
  const { value, error, touch, change } = useFormField<WallTime>(name, {
    validateOnTouchImmediately,
    onBlurEffect,
    onChangeEffect,
  })
  return (
    <DatePicker
      {...pickerProps}
      value={value}
      error={error}
      onChange={(picked) => change(toWallTime(picked))}
      onClose={touch}
    />
  )
}
