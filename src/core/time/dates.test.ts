import {
  formatCalendarDate,
  formatDay,
  formatDayOfWeek,
  formatMonth,
  formatTime,
  isDateAfter,
  isDateCurrent,
  isPrevDate,
  TimeFormat,
} from './dates'

test('dates are shown as the phone’s own clock and calendar have them', () => {
  const lateOnTuesday = '2024-03-06T04:30:00.000Z'
  expect(formatCalendarDate(lateOnTuesday)).toBe('2024-03-05')
  expect(formatCalendarDate(new Date(2024, 2, 5, 0, 30))).toBe('2024-03-05')
  expect(formatDay(lateOnTuesday)).toBe('Tue')
  expect(formatDayOfWeek(lateOnTuesday)).toBe('5')
  expect(formatMonth(lateOnTuesday)).toBe('Mar')
  expect(formatTime(lateOnTuesday)).toBe('23:30')
  expect(formatTime(lateOnTuesday, TimeFormat.Hour12)).toBe('11:30pm')
})

test('a calendar day stays the same day', () => {
  expect(formatCalendarDate('2024-03-05')).toBe('2024-03-05')
  expect(formatTime('2024-03-05')).toBe('00:00')
})

test('a text that is no date has no day and no time', () => {
  expect([formatCalendarDate('soon'), formatTime('soon')]).toEqual(['', ''])
})

const noon = new Date(2024, 2, 5, 12)

test.each([
  ['the last minute of yesterday', new Date(2024, 2, 4, 23, 59), 'past'],
  ['the first minute of today', new Date(2024, 2, 5), 'today'],
  ['the last minute of today', new Date(2024, 2, 5, 23, 59), 'today'],
  ['the midnight that ends today', new Date(2024, 2, 6), 'future'],
  ['today', '2024-03-05', 'today'],
])('%s counts by its day alone', (_, date, kind) => {
  const kinds = [
    isPrevDate(date, noon) && 'past',
    isDateCurrent(date, noon) && 'today',
    isDateAfter(date, noon) && 'future',
  ]
  expect(kinds.filter(Boolean)).toEqual([kind])
})
