import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'

import type { TranslationKey } from '@/i18n/types'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { Form } from '@/ui/form/Form'
import { FormEmailInput } from '@/ui/inputs/FormEmailInput'
import type { CustomTextInputProps } from '@/ui/inputs/textInputProps'
import { resetPasswordValidationSchema } from '../validation/resetPasswordValidationSchema'

type Props = {
  email: string
  field: Pick<CustomTextInputProps, 'inputName' | 'placeholder' | 'testID' | 'textContentType'>
  buttonTitle: TranslationKey
  isBusy: boolean
  onSubmit: (email: string) => void
}

/** Asks where the code of a reset is to go. */
export function EmailForm({ email, field, buttonTitle, isBusy, onSubmit }: Props) {
  const form = useForm({
    defaultValues: { email },
    mode: 'all',
    resolver: yupResolver(resetPasswordValidationSchema),
  })
  const submit = form.handleSubmit((values) => {
    if (!isBusy) onSubmit(values.email)
  })

  return (
    <Form form={form}>
      <FormEmailInput {...field} name="email" autoComplete="email" onSubmitEditing={submit} />
      <PrimaryButton
        isActive={form.formState.isValid && !isBusy}
        isLoading={isBusy}
        onPress={submit}
        title={buttonTitle}
      />
    </Form>
  )
}
