/*
 * Checks the month grid and the count of days still needed for a run of symptom days. Both are
 * tried on edge cases: months that need four or six rows, and logs with gaps or with other entries
 * between.
 */
import { addDays } from '@/core/time/dates'
import { aLog } from '@test/logs'
import { getLogClassSequence } from './logClassSequence'
import { monthOf, weeksOf } from './month'

test.each([
  ['2027-02-28', '2027-02-01', '2027-02-28', 4],
  ['2026-03-31', '2026-02-23', '2026-04-05', 6],
  ['2026-11-01', '2026-10-26', '2026-12-06', 6],
] as const)('the grid of %s runs from Monday %s to Sunday %s', (day, first, last, weeks) => {
  const days = weeksOf(monthOf(day)).flat()
  // The size of the set proves that no day appears twice or is left out between the ends.
  expect([days[0], days.at(-1), new Set(days).size]).toEqual([first, last, weeks * 7])
})

// "x" is a day with a symptom, "o" one with another log, "." one without any.
test.each([
  ['', 5],
  ['x', 4],
  ['xxxxx.o', 0],
  ['xxo', 3],
  ['xox', 4],
  ['x.x', 4],
  ['xx.xx', 3],
])('after the days "%s", %d more make a run of five', (pattern, left) => {
  // A "." yields no entry but still uses up its date, which leaves a real gap.
  const days = [...pattern].flatMap((sign, index) => {
    const items = [aLog(sign === 'x' ? 'NAUSEA' : 'FEELING', {})]
    return sign === '.' ? [] : [{ date: addDays('2026-03-05', index), count: 1, items }]
  })
  expect(getLogClassSequence(days, 5, ({ logClass }) => logClass === 'SYMPTOMS')).toBe(left)
})
