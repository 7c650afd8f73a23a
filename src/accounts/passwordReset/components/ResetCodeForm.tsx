import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'

import type { TranslationKey } from '@/i18n/types'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { Form } from '@/ui/form/Form'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { verifyCodeValidationSchema } from '../validation/verifyCodeValidationSchema'

type Props = {
  placeholder: TranslationKey
  buttonTitle: TranslationKey
  isBusy: boolean
  onSubmit: (resetCode: string) => void
}

/** Asks for the code that came by e-mail. */
export function ResetCodeForm({ placeholder, buttonTitle, isBusy, onSubmit }: Props) {
  const form = useForm({
    defaultValues: { resetCode: '' },
    mode: 'all',
    resolver: yupResolver(verifyCodeValidationSchema),
  })
  const submit = form.handleSubmit(({ resetCode }) => {
    if (!isBusy) onSubmit(resetCode)
  })

  return (
    <Form form={form}>
      <FormTextInput
        name="resetCode"
        testID="resetCode"
        placeholder={placeholder}
        autoComplete="one-time-code"
        autoCorrect={false}
        inputMode="numeric"
        onSubmitEditing={submit}
        textContentType="oneTimeCode"
      />
      <PrimaryButton
        isActive={form.formState.isValid && !isBusy}
        isLoading={isBusy}
        onPress={submit}
        title={buttonTitle}
      />
    </Form>
  )
}
