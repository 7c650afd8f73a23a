import { array, mixed, object, string } from 'yup'

import { isAdult } from '@/accounts/profile/isOlderThan'
import type { Details } from './details'

export const cancerAndPersonalDetailsValidationSchema = object({
  cancerTypes: array().of(string().defined()).defined(),
  diagnoses: mixed<Details['diagnoses']>().defined(),
  dateOfBirth: string()
    .defined()
    .test('age', 'app.settings.cancerAndPersonalDetails.errors.isOlderThan', (date) =>
      isAdult(date),
    ),
  gender: string().defined(),
  ethnicity: string().defined(),
})
