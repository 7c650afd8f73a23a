import { addDays } from '@/core/time/dates'
import { setPhoneZone, zonesAroundUtc } from '@test/phoneZone'
import { getCyclesData } from './cyclesData'

/** Cycles of 21 days from 1 March 2026, across both zones' clock changes; the latest first. */
const treatment = (listed: number, numberOfCycles: number | null) => ({
  daysInACycle: 21,
  numberOfCycles,
  cycles: Array.from({ length: listed }, (_, index) => ({
    cycleId: `c${index + 1}`,
    startDate: addDays('2026-03-01', 21 * index),
  })).reverse(),
})

describe.each(zonesAroundUtc)('in $zone', ({ zone }) => {
  setPhoneZone(zone)

  test.each([
    ['2026-02-28', undefined, { cycleId: 'c1', cycleNumber: 1, isActiveCycle: false }],
    ['2026-03-01', undefined, { cycleId: 'c1', cycleNumber: 1, isActiveCycle: true }],
    ['2026-03-21', undefined, { cycleId: 'c1', cycleNumber: 1, isActiveCycle: true }],
    ['2026-03-22', 1, { cycleId: 'c2', cycleNumber: 2, isActiveCycle: true }],
  ] as const)('on %s, %s cycles are completed and the next is %j', (today, completed, next) => {
    const { completedCyclesData, nonGroupedCycles } = getCyclesData(treatment(3, 3), today)
    expect(completedCyclesData?.completedCyclesAmount).toBe(completed)
    expect(nonGroupedCycles[0]).toMatchObject(next)
  })

  test('of a treatment that is over only the group is left', () => {
    expect(getCyclesData(treatment(2, 2), '2026-06-01')).toEqual({
      completedCyclesData: {
        startDate: '2026-03-01',
        endDate: '2026-04-12',
        completedCyclesAmount: 2,
      },
      nonGroupedCycles: [],
    })
  })
})

test.each([
  [20, null, 11, 12],
  [5, 0, 5, 6],
  [20, 20, 20, undefined],
])(
  '%s listed of %s cycles: rows from 4 to %s, then the rest from %s',
  (listed, all, last, rest) => {
    const data = getCyclesData(treatment(listed, all), '2026-05-05')
    const numbers = data.nonGroupedCycles.map(({ cycleNumber }) => cycleNumber)
    expect([numbers[0], numbers.at(-1)]).toEqual([4, last])
    expect(data.upcomingInfiniteCyclesData?.firstUpcomingCycleNumber).toBe(rest)
  },
)
