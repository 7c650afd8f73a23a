import { calculateSleepTime, formatSleepData, nightBefore } from './night'

test('a night is made of its two days and its two times, and lasts as long as it really did', () => {
  const values = {
    sleepStart: nightBefore('2026-03-08').sleepStart,
    startTime: '2026-06-17T22:30:45-04:00',
    sleepEnd: '2026-03-08T12:00-04:00',
    wakeUpTime: '2026-06-17T06:35-04:00',
  }
  const data = formatSleepData(values, 0)
  // The clocks went forward in that night.
  expect(data).toEqual({
    bedTime: '2026-03-08T03:30:00.000Z',
    wakeupTime: '2026-03-08T10:35:00.000Z',
    wakeupFeeling: 0,
  })
  expect(calculateSleepTime([{ data }])).toBe('7h 05min')
  expect(calculateSleepTime(Array(4).fill({ data }))).toBe('28h 20min')
})

test.each(['2026-03-09', '2026-11-02'] as const)(
  'a night after the clocks have changed, on the eve of %s, is proposed to begin at ten',
  (day) => expect(nightBefore(day).startTime).toMatch(/T22:00/),
)
