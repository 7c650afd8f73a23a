import { useController } from 'react-hook-form'

/** How a screen follows a field whose value belongs to the form. */
export type FormFieldFollower<Value> = {
  /** Shows the error from the first change on, not only after the field was left. */
  validateOnTouchImmediately?: boolean
  onBlurEffect?: () => void
  /** Told of each new value while the form still holds the former one. */
  onChangeEffect?: (value: Value) => void
}

/** A field of the form around the component. Its error shows once it was touched or submitted. */
export function useFormField<Value>(
  name: string,
  {
    validateOnTouchImmediately = false,
    onBlurEffect,
    onChangeEffect,
  }: FormFieldFollower<Value> = {},
) {
  const { field, fieldState, formState } = useController({ name })
  const isTouched = fieldState.isTouched || formState.isSubmitted

  const touch = () => {
    field.onBlur()
    onBlurEffect?.()
  }
  const change = (value: Value) => {
    if (validateOnTouchImmediately && !isTouched) touch()
    onChangeEffect?.(value)
    field.onChange(value)
  }
  return {
    value: field.value as Value,
    error: isTouched ? fieldState.error?.message : undefined,
    touch,
    change,
  }
}
