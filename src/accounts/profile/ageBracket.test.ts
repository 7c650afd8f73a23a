import { getAgeBracket } from './ageBracket'

const now = new Date(2026, 4, 14, 12)

test.each([
  ['2008-05-14', '18-24'],
  ['2008-05-15', undefined],
  ['1981-05-15', '35-44'],
  ['1981-05-14', '45-54'],
  ['1951-05-14', '75+'],
  ['2031-01-01', undefined],
  ['soon', undefined],
  ['', undefined],
])('born %s', (dateOfBirth, bracket) => {
  expect(getAgeBracket(dateOfBirth, now)).toBe(bracket)
})
