import { withOneDecimal } from './oneDecimal'

it.each([
  [36.55, '36.6'],
  [37.25, '37.3'],
  [37.249, '37.2'],
  [99, '99.0'],
])('writes %d as %s', (value, text) => {
  expect(withOneDecimal(value)).toBe(text)
})
