/*
 * Requires a well-formed email and a non-empty password, without judging the password's strength.
 */
import { object, string } from 'yup'

export const signInValidationSchema = object({
  email: string()
    .email('app.login.signIn.errors.invalidEmail')
    .required('app.login.signIn.errors.emailRequired'),
  password: string().required('app.general.errors.password.required'),
})
