import { setPhoneZone, zonesAroundUtc } from '@test/phoneZone'
import { showAppointmentTitle } from './appointmentTypes'
import { proposedAppointment } from './proposedAppointment'

const OTHER = 'app.mycare.appointments.types.OTHER_APPOINTMENT'

test.each([
  ['OTHER', 'Dentist', 'Dentist'],
  ['OTHER', '', OTHER],
  ['OTHER', null, OTHER],
  ['OTHER_APPOINTMENT', undefined, OTHER],
  ['SCAN', 'Dentist', 'app.mycare.appointments.types.SCAN'],
  ['HEARING_TEST', '', 'HEARING_TEST'],
  ['', undefined, 'app.mycare.appointments.types.UNNAMED'],
])(
  'an appointment of type %s with the own name %j is titled %s',
  (appointmentType, appointmentTypeCustom, title) => {
    expect(showAppointmentTitle({ appointmentType, appointmentTypeCustom })).toBe(title)
  },
)

describe.each(zonesAroundUtc)('in $zone', ({ zone, shortDay, longDay }) => {
  setPhoneZone(zone)

  test.each([
    ['2026-06-17', '10:29', '2026-06-17T10:00', '11:00'],
    ['2026-06-17', '10:30', '2026-06-17T11:00', '12:00'],
    ['2026-06-17', '23:40', '2026-06-18T00:00', '01:00'],
    [shortDay, '23:40', `${shortDay}T12:00`, '13:00'],
    [longDay, '23:40', `${longDay}T12:00`, '13:00'],
  ] as const)(
    'with %s selected at %s on 17 June, a new appointment is from %s to %s',
    (day, time, start, end) => {
      expect(proposedAppointment(day, Date.parse(`2026-06-17T${time}`))).toEqual({
        date: start.slice(0, 10),
        startTime: `${start}:00.000`,
        endTime: `${start.slice(0, 10)}T${end}:00.000`,
      })
    },
  )
})
