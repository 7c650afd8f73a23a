import type { ReactNode } from 'react'
import { useForm } from 'react-hook-form'
import type { DefaultValues, FieldValues, Resolver } from 'react-hook-form'

import type { TranslationKey } from '@/i18n/types'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { Form } from '@/ui/form/Form'

export type ResetStep = { buttonTitle: TranslationKey; isBusy?: boolean }

type Props<Values extends FieldValues> = ResetStep & {
  defaultValues: DefaultValues<Values>
  resolver: Resolver<Values>
  onSubmit: (values: Values) => void
  children: (submit: () => void) => ReactNode
}

/** What a step of the reset asks for. An answer that is on its way is not sent again. */
export function ResetStepForm<Values extends FieldValues>({
  defaultValues,
  resolver,
  buttonTitle,
  isBusy = false,
  onSubmit,
  children,
}: Props<Values>) {
  const form = useForm<Values>({ defaultValues, mode: 'all', resolver })
  const submit = form.handleSubmit((values) => {
    if (!isBusy) onSubmit(values)
  })

  return (
    <Form form={form}>
      {children(submit)}
      <PrimaryButton
        isActive={form.formState.isValid && !isBusy}
        isLoading={isBusy}
        onPress={submit}
        title={buttonTitle}
      />
    </Form>
  )
}
