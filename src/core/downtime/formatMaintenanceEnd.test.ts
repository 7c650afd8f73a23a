import { formatMaintenanceEnd } from './formatMaintenanceEnd'

test('the end of a maintenance is told in the time of the phone', () => {
  expect(formatMaintenanceEnd('2024-03-05T19:30:00Z')).toBe('Tue 5 Mar, 14:30')
  expect(formatMaintenanceEnd('soon')).toBe(false)
})
