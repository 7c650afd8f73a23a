import { toWholeNumber } from './wholeNumber'

test.each([
  ['2,500', '2500'],
  ['1,234,567.5', '1234568'],
  ['12,6', '13'],
  ['0,500', '1'],
  ['1234,500', '1235'],
  [12.5, '13'],
  [' 007 ', '7'],
  ['', '0'],
])('%j is saved as %j', (typed, saved) => expect(toWholeNumber(typed)).toBe(saved))

test.each(['many', '-200', '1e3', '0x10', '1,2,3', '.', '9'.repeat(22)])('%j is refused', (typed) =>
  expect(toWholeNumber(typed)).toBeUndefined(),
)
