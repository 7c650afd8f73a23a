import { hasPassed } from './instants'

const now = new Date('2024-03-05T09:30:00Z')

test.each([
  ['2024-03-05T09:29:59Z', true],
  ['2024-03-05T09:30:00.000Z', true],
  ['2024-03-05T04:30:01-05:00', false],
  ['soon', false],
])('%s has passed: %s', (instant, passed) => {
  expect(hasPassed(instant, now)).toBe(passed)
})
