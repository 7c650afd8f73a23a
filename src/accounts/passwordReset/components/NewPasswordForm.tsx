import { yupResolver } from '@hookform/resolvers/yup'

import { Password } from '../../authentication/components/Password'
import { newPasswordValidationSchema } from '../../authentication/validation/newPasswordValidationSchema'
import type { NewPassword } from '../requests'
import { ResetStepForm } from './ResetStepForm'
import type { ResetStep } from './ResetStepForm'

type Props = ResetStep & { onSubmit: (values: NewPassword) => void }

export const NewPasswordForm = (step: Props) => (
  <ResetStepForm
    {...step}
    defaultValues={{ password: '', confirmPassword: '' }}
    resolver={yupResolver(newPasswordValidationSchema)}
  >
    {(submit) => (
      <Password
        passwordInputName="app.login.newPassword.fields.name"
        passwordPlaceholderName="app.login.newPassword.fields.placeholder"
        confirmPasswordInputName="app.login.newPassword.fields.confirm"
        confirmPasswordPlaceholderName="app.login.newPassword.fields.confirmPlaceholder"
        onSubmit={submit}
      />
    )}
  </ResetStepForm>
)
