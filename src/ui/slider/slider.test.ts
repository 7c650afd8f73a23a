import { feelingSliderColorMap } from '../theme/gradeColors'
import { findCursorMood } from './cursorIcons'
import { blendColors } from './sliderColors'
import { offsetToValue, valueToOffset } from './sliderScale'

test.each([
  [-1, 1, 0, -1],
  [-1, 1, 120, 0],
  [-1, 1, 360, 1],
  [0, 5, 240, 3],
  [0, 100, 480, 100],
])('on a scale from %d to %d the height %d of 480 is the value %d', (min, max, offset, value) => {
  expect(offsetToValue(offset, { minValue: min, maxValue: max, length: 480 })).toBe(value)
})

test('the cursor stands again where its value was chosen', () => {
  const scale = { minValue: -20, maxValue: 60, length: 333 }
  expect(offsetToValue(valueToOffset(37, scale), scale)).toBe(37)
})

test.each([
  [feelingSliderColorMap, 0, 'rgb(254, 88, 19)'],
  [feelingSliderColorMap, 0.5, 'rgb(246, 200, 30)'],
  [feelingSliderColorMap, 1, 'rgb(138, 218, 162)'],
  [['#FFFFFF', 'rgb(100,200,50)'], 0.5, 'rgb(50, 100, 25)'],
])('the line blends its colours', (stops, position, color) => {
  expect(blendColors(stops, position)).toBe(color)
})

test.each([
  ['feelings', 0.2, 5],
  ['feelings', 0.205, undefined],
  ['feelings', 0.21, 4],
  ['feelings', 1, 1],
  ['symptoms', 0, 2],
  ['symptoms', 0.01, 3],
  ['symptoms', 1, 5],
] as const)('of the %s, the position %d has the face %s', (set, position, mood) => {
  expect(findCursorMood(set, position)).toBe(mood)
})
