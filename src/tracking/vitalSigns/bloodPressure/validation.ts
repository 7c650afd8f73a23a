import { date, object } from 'yup'
import type { AnyObjectSchema } from 'yup'

import type { WallTime } from '@/core/time/wallTime'
import { numberField, threeDigits } from '../numberField'

export type BloodPressureValues = { systolic: string; diastolic: string; time: WallTime }

const errors = 'app.logs.logBloodPressure.errors'

const pressure = (name: 'systolic' | 'diastolic') =>
  numberField(`${errors}.${name}.isNumber`)
    .required(`${errors}.${name}.required`)
    .positive(`${errors}.${name}.positive`)
    .max(...threeDigits)

export const bloodPressureValidationSchema = (latest: Date): AnyObjectSchema =>
  object({
    systolic: pressure('systolic'),
    diastolic: pressure('diastolic'),
    time: date().max(latest, `${errors}.time`),
  })
