import { retypedTemperature } from './conversion'
import { isLowTemperature } from './temperatureData'
import { isPossibleTemperature, tidyTemperature } from './validation'

test.each([
  ['celsius', [31.9, 32, '45.0', 45.1, '', '385']],
  ['fahrenheit', [89.5, 89.6, '113.0', 113.1, '', '1004']],
] as const)('readings in %s can be saved up to and with both bounds', (unit, readings) => {
  const accepted = readings.map((value) => isPossibleTemperature(value, unit))
  expect(accepted).toEqual([false, true, true, false, false, false])
})

test.each([
  ['celsius', '36.0', 36.1],
  ['fahrenheit', '96.8', 96.9],
  [undefined, 36, 36.1],
])('a warning in %s says "low" up to %s', (unit, line, above) => {
  expect([isLowTemperature(line, unit), isLowTemperature(above, unit)]).toEqual([true, false])
})

test.each([
  ['38.', '38.0'],
  ['', '0.0'],
  ['1004', '1004'],
])('a field that is left with "%s" holds %s', (typed, tidied) => {
  expect(tidyTemperature(typed)).toBe(tidied)
})

// A fever typed behind the 98.6 that the field starts from.
test.each(['98.6101', '98.6100.4', '98.6 101', '1e2'])(
  '"%s" passes for no reading, neither when the field is left nor in another unit',
  (typed) => {
    expect(isPossibleTemperature(typed, 'fahrenheit')).toBe(false)
    expect(tidyTemperature(typed)).toBe(typed)
    expect(retypedTemperature(typed, 'fahrenheit', 'celsius')).toBe(typed)
  },
)
