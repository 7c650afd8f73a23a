import { array, object, string } from 'yup'

import { isAdult } from './isOlderThan'

const errors = 'app.completeProfile.diagnosisDetails.errors'

export const diagnosisValidationSchema = object({
  cancerTypes: array().of(string().defined()).defined().min(1, `${errors}.cancerTypesRequired`),
  dateOfBirth: string().defined(),
  gender: string().defined(),
})

/** Research programmes need to know the patient's age and sex. */
export const diagnosisValidationSchemaForPrograms = diagnosisValidationSchema.shape({
  dateOfBirth: string()
    .required(`${errors}.dateRequired`)
    .test('age', `${errors}.isOlderThan`, (date) => isAdult(date)),
  gender: string().required(`${errors}.genderRequired`),
})
