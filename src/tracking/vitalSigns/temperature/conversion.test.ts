import { convertTemperature } from './conversion'

test.each([
  [38, 'celsius', 'fahrenheit', '100.4'],
  ['100', 'fahrenheit', 'celsius', '37.8'],
  [37, 'celsius', 'celsius', '37.0'],
  ['37.23', undefined, 'fahrenheit', '37.23'],
])('%p from %s to %s', (value, from, to, result) => {
  expect(convertTemperature(value, from, to)).toBe(result)
})
