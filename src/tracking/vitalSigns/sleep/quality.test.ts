import { getSleepQualityRate, isBadSleep } from './quality'

test.each([
  [0, 'Very bad', true],
  [null, 'Bad', true],
  ['0.25', 'Bad', true],
  [0.5, 'Ok', true],
  [0.75, 'Good', false],
  [1, 'Very good', false],
  [undefined, '', false],
])('a wake-up feeling of %p is "%s"', (feeling, text, isBad) => {
  expect([getSleepQualityRate(feeling).text, isBadSleep(feeling)]).toEqual([text, isBad])
})
