import { setPhoneZone } from '@test/phoneZone'
import { getProgramPeriodPreposition, getProjectPeriod } from './period'

describe('in New York, where the clocks change within the period', () => {
  setPhoneZone('America/New_York')
  const lateOnMarch5 = '2024-03-06T04:30:00Z'

  test.each([
    [lateOnMarch5, 12, "05 Mar'24 – 28 May'24"],
    [lateOnMarch5, 0, "05 Mar'24"],
    [lateOnMarch5, undefined, "05 Mar'24"],
    [undefined, 12, ''],
    ['soon', 12, ''],
  ])('from %s for %s weeks reads "%s"', (start, weeks, text) => {
    expect(getProjectPeriod(start, weeks)).toBe(text)
  })

  test.each([
    [12, '2024-05-28T23:59:00-04:00', 'is'],
    [12, '2024-05-29T00:00:00-04:00', 'was'],
    [0, '2030-01-01T00:00:00Z', 'is from'],
  ])('%s weeks, seen at %s: "%s"', (weeks, now, tense) => {
    expect(getProgramPeriodPreposition(lateOnMarch5, weeks, now)).toBe(tense)
  })
})
