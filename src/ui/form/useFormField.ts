import { useController } from 'react-hook-form'

/** A field of the form around the component. Its error shows once the field was touched. */
export function useFormField<Value>(name: string) {
  const { field, fieldState } = useController({ name })
  return {
    value: field.value as Value,
    error: fieldState.isTouched ? fieldState.error?.message : undefined,
    isTouched: fieldState.isTouched,
    touch: field.onBlur,
    change: (value: Value) => field.onChange(value),
  }
}
