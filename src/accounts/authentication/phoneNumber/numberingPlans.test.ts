import { countries, toInternational, withoutDialCode } from './numberingPlans'

test.each([
  ['+44', '7400123456', '+447400123456'],
  ['+44', '07400123456', '+447400123456'],
  ['+44', '74001', null],
  ['+44', '', null],
  ['+1', '7400123456', null],
  ['+1', '3125550123', '+13125550123'],
  ['+353', '0851234567', '+353851234567'],
])('%s %s', (dialCode, digits, number) => {
  expect(toInternational(dialCode, digits)).toBe(number)
})

test.each([
  ['+44', '447911123456', '7911123456'],
  ['+44', '00447911123456', '7911123456'],
  ['+353', '353851234567', '851234567'],
  ['+44', '07911123456', '07911123456'],
  ['+44', '4479', '4479'],
  // The area around Rastatt begins like its country.
  ['+49', '49721608', '49721608'],
])('beside %s, "%s" is shown as "%s"', (dialCode, typed, shown) => {
  expect(withoutDialCode(dialCode, typed)).toBe(shown)
})

test('every country has a flag, a name and a dial code', () => {
  const complete = countries.filter(({ flag, name, dialCode }) => flag && name && dialCode)
  expect(complete).toHaveLength(countries.length)
  expect(countries).toContainEqual({
    id: 'IE',
    name: 'Ireland',
    otherNames: 'IE Republic of Ireland, Eire',
    flag: '🇮🇪',
    dialCode: '+353',
  })
})
