import { addDays, formatCalendarDate, shifted } from '@/core/time/dates'
import {
  diagnosisValidationSchema,
  diagnosisValidationSchemaForPrograms,
} from './diagnosisValidationSchema'

const errors = 'app.completeProfile.diagnosisDetails.errors'
const birthday = formatCalendarDate(shifted(Date.now(), -18, 'year'))
const details = { cancerTypes: ['BREAST'], dateOfBirth: '', gender: '' }
const forProgramme = { ...details, dateOfBirth: birthday, gender: 'OTHER' }
const tooYoung = addDays(birthday, 1)

test.each([
  ['no cancer type', diagnosisValidationSchema, { cancerTypes: [] }, 'cancerTypesRequired'],
  [
    'no birthday for a programme',
    diagnosisValidationSchemaForPrograms,
    { dateOfBirth: '' },
    'dateRequired',
  ],
  ['18 tomorrow', diagnosisValidationSchemaForPrograms, { dateOfBirth: tooYoung }, 'isOlderThan'],
  [
    'no sex for a programme',
    diagnosisValidationSchemaForPrograms,
    { gender: '' },
    'genderRequired',
  ],
])('%s', async (_, schema, change, error) => {
  await expect(schema.validate({ ...forProgramme, ...change })).rejects.toThrow(
    `${errors}.${error}`,
  )
})

test('a patient without a programme may leave the birthday and the sex empty', async () => {
  await expect(diagnosisValidationSchema.validate(details)).resolves.toEqual(details)
  await expect(diagnosisValidationSchemaForPrograms.validate(forProgramme)).resolves.toBeTruthy()
})
