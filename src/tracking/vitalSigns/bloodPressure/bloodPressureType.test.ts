import { getBloodPressureType } from './bloodPressureType'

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
