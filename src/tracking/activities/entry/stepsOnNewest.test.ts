import { stepsOnNewest } from './stepsOnNewest'

test.each([
  ['nothing has changed elsewhere', 500, { opened: 0, newer: 0 }, 500],
  ['another phone has added 3,000', 500, { opened: 0, newer: 3000 }, 3500],
  ['the same was saved before', 500, { opened: 0, newer: 500 }, 500],
  ['more is taken away than another phone has left', 100, { opened: 3000, newer: 2000 }, 0],
])('the steps to save when %s', (_, typed, renewal, saved) => {
  expect(stepsOnNewest(typed, renewal)).toBe(saved)
})
