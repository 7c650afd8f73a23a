import { setPhoneZone } from '@test/phoneZone'
import { canLeafForward, checkDateBlockingCondition, dueStep, isOneTooMany } from './progress'

const course = (progress: number, date: string | null = null) => ({
  id: 'A',
  content: 'a',
  amountOfSteps: 5,
  progress,
  date,
})

describe('one step a day', () => {
  setPhoneZone('America/New_York')
  // The night after the clocks went forward: the day before had 23 hours.
  const now = Date.parse('2026-03-09T00:00-04:00')
  const today = '2026-03-09T04:00:00.000Z'
  const lastNight = '2026-03-09T03:59:00.000Z'
  const tomorrow = '2026-03-10T12:00:00.000Z'

  test.each([
    // step, progress, date, blocked, link
    [0, 0, null, false, false],
    [0, 2, today, false, false],
    [1, 2, today, false, true],
    [2, 2, today, true, false],
    [2, 2, lastNight, false, true],
    [2, 2, tomorrow, true, false],
    [2, 2, null, true, false],
    [3, 2, lastNight, true, false],
    [5, 5, today, false, false],
    [5, 5, lastNight, false, true],
  ])(
    'on step %i, with %i completed at %s: blocked %s, link %s',
    (currentStep, progress, date, isBlocked, hasLink) => {
      const step = { ...course(progress, date), currentStep }
      expect([checkDateBlockingCondition(step, now), canLeafForward(step, now)]).toEqual([
        isBlocked,
        hasLink,
      ])
    },
  )

  test.each([
    [0, lastNight, 0],
    [2, today, 2],
    [2, lastNight, 3],
  ])('with %i completed at %s, a course opens at step %i', (progress, date, step) => {
    expect(dueStep(course(progress, date), now)).toBe(step)
  })
})

test.each([
  [0, [1, 4], true],
  [0, [1, 0, 5, 6], false],
  [1, [1, 2, 3], false],
  [5, [1, 2], false],
  [6, [1, 2], false],
])('a course at %i among others at %j is one too many: %s', (progress, others, isRefused) => {
  expect(
    isOneTooMany(
      course(progress),
      others.map((other) => course(other)),
    ),
  ).toBe(isRefused)
})
