import { formErrors } from '@test/formErrors'
import { bloodPressureValidationSchema } from './validation'

test.each([
  [{}, []],
  [{ systolic: '' }, ['Higher number is required']],
  [{ systolic: 'abc' }, ['Higher number must be a number']],
  [{ systolic: '1120' }, ["Can't be more than 999"]],
  [{ diastolic: '0' }, ['Lower number must be greater than zero']],
])('a reading with %j gives %j', async (change, errors) => {
  const values = { systolic: '120', diastolic: '80', ...change }
  expect(await formErrors(bloodPressureValidationSchema, values)).toEqual(errors)
})
