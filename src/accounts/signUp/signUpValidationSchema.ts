import { boolean, object, string } from 'yup'

import { newPasswordValidationSchema } from '../authentication/validation/newPasswordValidationSchema'

const REQUIRED = 'app.general.errors.required'
const consent = boolean().required(REQUIRED).oneOf([true], REQUIRED)

export const signUpValidationSchema = object({
  firstName: string().trim().required('app.login.signUp.errors.firstNameRequired'),
  lastName: string().trim().required('app.login.signUp.errors.lastNameRequired'),
  userEmail: string()
    .email('app.login.signUp.errors.invalidEmail')
    .required('app.login.signUp.errors.emailRequired'),
  privacyPolicy: consent,
  eula: consent,
  emailSubscription: boolean().defined(),
}).concat(newPasswordValidationSchema)
