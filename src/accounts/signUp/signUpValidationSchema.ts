import { boolean } from 'yup'

import { newPasswordValidationSchema } from '../authentication/validation/newPasswordValidationSchema'
import { accountDetailsValidationSchema } from '../profile/accountDetailsValidationSchema'

const REQUIRED = 'app.general.errors.required'
const consent = boolean().required(REQUIRED).oneOf([true], REQUIRED)

export const signUpValidationSchema = accountDetailsValidationSchema
  .shape({
    privacyPolicy: consent,
    eula: consent,
    emailSubscription: boolean().defined(),
  })
  .concat(newPasswordValidationSchema)
