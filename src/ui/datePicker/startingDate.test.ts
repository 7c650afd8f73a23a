import { startingDate } from './startingDate'

const now = new Date('2024-03-05T09:30:00Z')
const morning = '2024-03-01T08:00:00.000Z'

test.each([
  ['the value', { value: morning, initialValue: now }, morning],
  ['the initial value of an empty field', { value: '', initialValue: morning }, morning],
  ['now, where nothing can be read', { value: 'soon', initialValue: null }, now],
  ['the earliest date', { minimumDate: '2024-03-06T00:00:00Z' }, '2024-03-06T00:00:00Z'],
  ['the latest date', { value: now, maximumDate: morning }, morning],
])('a picker opens on %s', (_, dates, start) => {
  expect(startingDate(dates, now)).toEqual(new Date(start))
})
