import { convertTemperature } from './conversion'

test.each([
  [38, 'celsius', 'fahrenheit', '100.4'],
  ['100', 'fahrenheit', 'celsius', '37.8'],
  [37, 'celsius', 'celsius', '37.0'],
  ['39.2', undefined, 'fahrenheit', '102.6'],
  ['37.23', 'kelvin', 'fahrenheit', '37.23'],
])('%p from %s to %s', (value, from, to, result) => {
  expect(convertTemperature(value, from, to)).toBe(result)
})
