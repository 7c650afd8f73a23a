import { areNumbersSwapped, getBloodPressureType } from './bloodPressureType'

test.each([
  ['90', '60', ''],
  ['139', '89', ''],
  ['89', '60', 'low'],
  ['150', '59', 'low'],
  ['140', '89', 'high'],
  ['120', '90', 'high'],
])('%s over %s is "%s"', (systolic, diastolic, type) => {
  expect(getBloodPressureType(diastolic, systolic)).toBe(type)
})

test.each([
  ['120', '90', false],
  ['120', '120', false],
  ['90', '120', true],
])('%s over %s is swapped: %s', (systolic, diastolic, isSwapped) => {
  expect(areNumbersSwapped({ systolic, diastolic })).toBe(isSwapped)
})
