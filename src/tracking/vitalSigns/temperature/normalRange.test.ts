import { getTextColorByRange, getTextColorByValue } from './normalRange'

const RED = 'accent_redAlert'

test.each([
  ['celsius', ['36.0', '36.1', '37.4', '37.5']],
  ['fahrenheit', ['96.8', '96.9', '99.4', '99.5']],
  ['kelvin', [36, 36.1, 37.4, 37.5]],
])('a reading in %s is red from each line outwards', (unit, readings) => {
  const [low, lowNormal, highNormal, high] = readings
  expect(readings.map((value) => getTextColorByValue(value, unit))).toEqual([
    RED,
    'primary_plum',
    'primary_plum',
    RED,
  ])
  expect(getTextColorByRange(highNormal, lowNormal, unit)).toBe('primary_purple')
  expect(getTextColorByRange(high, lowNormal, unit)).toBe(RED)
  expect(getTextColorByRange(highNormal, low, unit)).toBe(RED)
})
