import { readTypedNumber } from './typedNumber'

test.each([
  ['', ''],
  ['5.', 5],
  ['12,', '12.'],
  ['12,5', 12.5],
  ['37.55', 37.5],
  ['102.5', 102.5],
  [' 37.5', 37.5],
  ['1234', 123],
  ['0', '0'],
  ['05', 5],
  ['-3a8', 38],
])('typing "%s" gives %p', (text, value) => {
  expect(readTypedNumber(text)).toBe(value)
})
