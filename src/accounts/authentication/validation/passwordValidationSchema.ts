import { object, string } from 'yup'

import { passwordCriteria } from './passwordCriteria'

const { isMet, error } = passwordCriteria.length

const passwordValidation = string()
  .required('app.general.errors.password.required')
  .test('length', error, isMet)

/** For a password that the user has already. */
export const passwordValidationSchema = object({ password: passwordValidation })
