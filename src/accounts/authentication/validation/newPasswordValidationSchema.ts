import { object, ref, string } from 'yup'

import { passwordCriteria } from './passwordCriteria'
import type { PasswordCriterion } from './passwordCriteria'

// A field names the first of these that its password lacks.
const order: PasswordCriterion[] = [
  'length',
  'lowercase',
  'uppercase',
  'number',
  'specialChar',
  'noWhitespace',
]

const newPasswordValidation = order.reduce((rules, name) => {
  const { isMet, error } = passwordCriteria[name]
  return rules.test(name, error, isMet)
}, string().required('app.general.errors.password.required'))

/** The fields of the `Password` group. */
export const newPasswordValidationSchema = object({
  password: newPasswordValidation,
  confirmPassword: string()
    .oneOf([ref('password'), ''], 'app.login.signUp.fields.password.confirmError')
    .required('app.general.errors.required'),
})
