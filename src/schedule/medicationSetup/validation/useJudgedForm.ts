import { useEffect } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import type { DefaultValues, FieldErrors, FieldValues } from 'react-hook-form'

import type { ErrorMap } from './errorMap'

const fieldError = (message: string | null) =>
  message === null ? undefined : { type: 'rule', message }

const toFieldErrors = (errors: ErrorMap) =>
  Object.fromEntries(
    Object.entries(errors).map(([name, error = null]) => [
      name,
      Array.isArray(error) ? error.map(fieldError) : fieldError(error),
    ]),
  )

const isEmpty = (errors: ErrorMap) => Object.keys(errors).length === 0

/** A form whose fields depend on each other, and which is therefore judged whole at each change. */
export function useJudgedForm<Values extends FieldValues>(
  initialValues: Values,
  validate: (values: Values) => ErrorMap,
) {
  const form = useForm<Values>({
    defaultValues: initialValues as DefaultValues<Values>,
    shouldFocusError: false,
    resolver(values) {
      const errors = validate(values)
      return isEmpty(errors)
        ? { values, errors: {} }
        : { values: {}, errors: toFieldErrors(errors) as FieldErrors<Values> }
    },
  })
  const values = useWatch({ control: form.control }) as Values
  const { trigger } = form
  useEffect(() => void trigger(), [trigger, values])

  const errors = validate(values)
  return { form, values, errors, isValid: isEmpty(errors) }
}
