import { object, string } from 'yup'

export const resetPasswordValidationSchema = object({
  email: string()
    .email('app.login.resetPassword.errors.invalidEmail')
    .required('app.login.resetPassword.errors.emailRequired'),
})
