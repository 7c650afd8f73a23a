import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'

import type { TranslationKey } from '@/i18n/types'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { Form } from '@/ui/form/Form'
import { rem } from '@/ui/theme/units'
import { Password } from '../../authentication/components/Password'
import { newPasswordValidationSchema } from '../../authentication/validation/newPasswordValidationSchema'
import type { NewPassword as Values } from '../requests'
import { StepFrame } from './StepFrame'

type Props = { title: TranslationKey; onSubmit: (values: Values) => void }

/** Where a new password is chosen, after a reset or in place of an expired one. */
export function NewPassword({ title, onSubmit }: Props) {
  const form = useForm<Values>({
    defaultValues: { password: '', confirmPassword: '' },
    mode: 'all',
    resolver: yupResolver(newPasswordValidationSchema),
  })
  const submit = form.handleSubmit(onSubmit)

  return (
    <StepFrame title={title} description="app.login.newPassword.description" extraHeight={rem(200)}>
      <Form form={form}>
        <Password
          passwordInputName="app.login.newPassword.fields.name"
          passwordPlaceholderName="app.login.newPassword.fields.placeholder"
          confirmPasswordInputName="app.login.newPassword.fields.confirm"
          confirmPasswordPlaceholderName="app.login.newPassword.fields.confirmPlaceholder"
          onSubmit={submit}
        />
        <PrimaryButton
          isActive={form.formState.isValid}
          onPress={submit}
          title="app.login.newPassword.resetPassword"
        />
      </Form>
    </StepFrame>
  )
}
