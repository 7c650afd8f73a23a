import { breathAt, rhythms } from './rhythms'

test.each([
  [0, 'breatheIn', 4000],
  [3999, 'breatheIn', 1],
  [4000, 'hold', 7000],
  [11_500, 'breatheOut', 7500],
  [19_000, 'breatheIn', 4000],
  [2 * 19_000 + 18_000, 'breatheOut', 1000],
])('%d ms into the exercise for sleep: %s, with %d ms left', (elapsed, cue, left) => {
  expect(breathAt(rhythms.sleepWellBreathing, elapsed)).toMatchObject({ phase: { cue }, left })
})
