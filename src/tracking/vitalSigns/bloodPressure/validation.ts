import { object } from 'yup'
import type { AnyObjectSchema } from 'yup'

import { numberField, threeDigits } from '../numberField'

export type BloodPressureValues = { systolic: string; diastolic: string }

const errors = 'app.logs.logBloodPressure.errors'

const pressure = (name: 'systolic' | 'diastolic') =>
  numberField(`${errors}.${name}.isNumber`)
    .required(`${errors}.${name}.required`)
    .positive(`${errors}.${name}.positive`)
    .max(...threeDigits)

export const bloodPressureValidationSchema: AnyObjectSchema = object({
  systolic: pressure('systolic'),
  diastolic: pressure('diastolic'),
})
