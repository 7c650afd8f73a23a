import { formErrors } from '@test/formErrors'
import { bloodPressureValidationSchema } from './validation'

const NOW = '2026-06-17T10:00:00.000Z'

test.each([
  [{}, []],
  [{ systolic: '' }, ['Higher number is required']],
  [{ systolic: 'abc' }, ['Higher number must be a number']],
  [{ systolic: '1120' }, ["Can't be more than 999"]],
  [{ diastolic: '0' }, ['Lower number must be greater than zero']],
  [{ time: '2026-06-17T10:01:00.000Z' }, ["Event can't be logged in the future"]],
])('a reading with %j gives %j', async (change, errors) => {
  const values = { systolic: '120', diastolic: '80', time: NOW, ...change }
  expect(await formErrors(bloodPressureValidationSchema(new Date(NOW)), values)).toEqual(errors)
})
