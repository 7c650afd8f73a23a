import { object } from 'yup'
import type { AnyObjectSchema } from 'yup'

import type { WeightUnitId } from '@/accounts/user/units'
import { numberField, threeDigits } from '../numberField'

/** `value` in kilograms or pounds; `stLbs` are the pounds beside the `stones`. */
export type WeightValues = { value: string; stones: string; stLbs: string }

const errors = 'app.logs.logWeight.errors'

// The text counts, which is what is sent: "1e2" and "72.50" are numbers too.
const kilograms = numberField(`${errors}.numerical`)
  .required(`${errors}.required`)
  .min(3, `${errors}.minKg`)
  .max(...threeDigits)
  .test('oneDecimal', `${errors}.oneDecimal`, (_, { originalValue }) =>
    /^\d+(\.\d?)?$/.test(originalValue),
  )

const pounds = numberField(`${errors}.integer`)
  .required(`${errors}.required`)
  .test('isWhole', `${errors}.integer`, (_, { originalValue }) => /^\d+$/.test(originalValue))
  .max(...threeDigits)

const stonesOrTheirPounds = numberField(`${errors}.integer`)
  .required(`${errors}.required`)
  .min(0, `${errors}.positive`)
  .max(...threeDigits)

const schemas: Record<WeightUnitId, AnyObjectSchema> = {
  kilograms: object({ value: kilograms }),
  pounds: object({ value: pounds }),
  stones: object({
    stones: stonesOrTheirPounds,
    stLbs: stonesOrTheirPounds.max(13, `${errors}.maxStonesPounds`),
  }),
}

export const getWeightValidationScheme = (unit: WeightUnitId) => schemas[unit]
