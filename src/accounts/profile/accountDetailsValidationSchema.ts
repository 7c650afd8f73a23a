import { object, string } from 'yup'

export const accountDetailsValidationSchema = object({
  firstName: string().trim().required('app.login.signUp.errors.firstNameRequired'),
  lastName: string().trim().required('app.login.signUp.errors.lastNameRequired'),
  userEmail: string()
    .email('app.login.signUp.errors.invalidEmail')
    .required('app.login.signUp.errors.emailRequired'),
})
