import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'

import type { TranslationKey } from '@/i18n/types'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { Form } from '@/ui/form/Form'
import { Password } from '../../authentication/components/Password'
import { newPasswordValidationSchema } from '../../authentication/validation/newPasswordValidationSchema'
import type { NewPassword } from '../requests'

type Props = {
  buttonTitle: TranslationKey
  isBusy?: boolean
  onSubmit: (values: NewPassword) => void
}

export function NewPasswordForm({ buttonTitle, isBusy = false, onSubmit }: Props) {
  const form = useForm<NewPassword>({
    defaultValues: { password: '', confirmPassword: '' },
    mode: 'all',
    resolver: yupResolver(newPasswordValidationSchema),
  })
  const submit = form.handleSubmit((values) => {
    if (!isBusy) onSubmit(values)
  })

  return (
    <Form form={form}>
      <Password
        passwordInputName="app.login.newPassword.fields.name"
        passwordPlaceholderName="app.login.newPassword.fields.placeholder"
        confirmPasswordInputName="app.login.newPassword.fields.confirm"
        confirmPasswordPlaceholderName="app.login.newPassword.fields.confirmPlaceholder"
        onSubmit={submit}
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
