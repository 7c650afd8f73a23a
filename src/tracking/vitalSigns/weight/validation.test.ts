import { formErrors } from '@test/formErrors'
import { getWeightValidationScheme } from './validation'

test.each([
  ['kilograms', { value: '3' }, []],
  ['kilograms', { value: '72.5' }, []],
  ['kilograms', { value: '' }, ['Weight is required']],
  ['kilograms', { value: '2.9' }, ['Must not be less than 3.0']],
  ['kilograms', { value: '2.95' }, ['Must not be less than 3.0']],
  ['kilograms', { value: '72.' }, []],
  ['kilograms', { value: '72.55' }, ['One decimal only']],
  ['kilograms', { value: '72.50' }, ['One decimal only']],
  ['kilograms', { value: '1e2' }, ['One decimal only']],
  ['kilograms', { value: '7 2' }, ['Must be numerical']],
  ['kilograms', { value: '1625' }, ["Can't be more than 999"]],
  ['pounds', { value: '150' }, []],
  ['pounds', { value: '' }, ['Weight is required']],
  ['pounds', { value: '150.5' }, ['Must be an integer']],
  ['pounds', { value: '1505' }, ["Can't be more than 999"]],
  ['stones', { stones: '0', stLbs: '13' }, []],
  ['stones', { stones: '10', stLbs: '14' }, ["Can't be greater than 13"]],
  ['stones', { stones: '10', stLbs: '105' }, ["Can't be greater than 13"]],
  ['stones', { stones: '1010', stLbs: '5' }, ["Can't be more than 999"]],
  ['stones', { stones: '10', stLbs: '' }, ['Weight is required']],
  ['stones', { stones: '-1', stLbs: '0' }, ['Must be a positive']],
  ['stones', { stones: 'ten', stLbs: '0' }, ['Must be an integer']],
] as const)('in %s, %j gives %j', async (unit, values, errors) => {
  expect(await formErrors(getWeightValidationScheme(unit), values)).toEqual(errors)
})
