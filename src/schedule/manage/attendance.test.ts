import { anAppointment } from '@test/scheduleRecords'
import { attendanceOf } from './attendance'

test.each([
  ['SCHEDULED', '11:59', undefined],
  ['SCHEDULED', '12:00', 'missed'],
  ['LOGGED', '09:00', 'attended'],
  [undefined, '18:00', undefined],
] as const)('a %s appointment of 10:00 is at %s: %s', (status, time, attendance) => {
  const appointment = anAppointment('a', '2026-06-17T10:00', { status })
  expect(attendanceOf(appointment, Date.parse(`2026-06-17T${time}`))).toBe(attendance)
})
