import { logTime } from '@test/logs'
import { findDatesToLogSteps } from './phoneSteps'

const NOW = new Date('2026-07-17T22:15-04:00')
const PRESENT = '2026-07-17T22:15:00.000Z'

const endsOf = (month: string, first: number, last: number) =>
  Array.from(
    { length: last - first + 1 },
    (_, day) => `2026-${month}-${String(first + day).padStart(2, '0')}T23:59:59.999Z`,
  )
const june = endsOf('06', 18, 30)

test.each([
  ['every day of the month without logs', [], [...june, ...endsOf('07', 1, 16)]],
  [
    'an unfinished day again, and a finished one not',
    ['2026-07-16T18:00', '2026-07-15T23:59:59'],
    [...june, ...endsOf('07', 1, 14), ...endsOf('07', 16, 16)],
  ],
  ['today once, and never tomorrow', ['2026-07-17T21:00'], [...june, ...endsOf('07', 1, 16)]],
  [
    'the first day only when it is unfinished',
    ['2026-06-17T00:30'],
    [...endsOf('06', 17, 30), ...endsOf('07', 1, 16)],
  ],
  [
    'nothing but today when all days are finished',
    [...june, ...endsOf('07', 1, 16)].map((end) => end.slice(0, -1)),
    [],
  ],
])('the steps sync asks for %s', (_, logged, ends) => {
  const logs = logged.map((clock) => ({ date: logTime(clock) }))
  expect(findDatesToLogSteps(logs, NOW)).toEqual([...ends, PRESENT])
})
