import { findMood } from './moods'

test.each([
  [0, 0],
  ['0.75', 0.75],
  [0.3, undefined],
  [null, undefined],
  ['', undefined],
])('the feeling %p has the face of %p', (feeling, value) => {
  expect(findMood(feeling)?.value).toBe(value)
})
