import { buildRequest } from '@/core/requests/defineRequest'
import { setPhoneZone } from '@test/phoneZone'
import { editAppointmentRequest, editNextCycleStartDateRequest } from '../carePlan/requests'
import { getScheduleEventsRequest, logMedicationRequest } from './requests'
import { daysFrom } from './windows'

describe.each([
  ['America/Los_Angeles', '2026-03-08', '2026-03-15', '-08:00', '-07:00'],
  ['America/Los_Angeles', '2026-11-01', '2026-11-08', '-07:00', '-08:00'],
  ['Pacific/Auckland', '2026-09-27', '2026-10-04', '+12:00', '+13:00'],
  ['Pacific/Auckland', '2026-04-05', '2026-04-12', '+13:00', '+12:00'],
])('in %s, whose clocks change on %s', (zone, day, weekLater, offsetBefore, offsetAfter) => {
  setPhoneZone(zone)

  test.each([
    ['00:30', offsetBefore],
    ['23:30', offsetAfter],
  ])('a log at %s has the offset %s', (time, offset) => {
    const log = logMedicationRequest({
      medicationEventId: 'd',
      date: new Date(`${day}T${time}`),
      notes: '',
    })
    expect(buildRequest(log).data).toEqual({ date: `${day}T${time}:00${offset}`, notes: '' })
  })

  test.each([zone, 'Nowhere/Land'])(
    "the schedule's window for an account in %s is whole days on the clock",
    (accountZone) => {
      const fetch = getScheduleEventsRequest({ ...daysFrom(day, weekLater), accountZone, run: 1 })
      expect(buildRequest(fetch).params).toEqual({
        startDate: `${day}T00:00:00.000Z`,
        endDate: `${weekLater}T23:59:59.999Z`,
        addOverdueQuestionnaires: true,
      })
    },
  )

  test.each(['00:05', '23:55'])('a cycle moved to a day at %s starts on that day', (time) => {
    const startDate = new Date(`${day}T${time}`).toISOString()
    const move = editNextCycleStartDateRequest({ medicationId: 'm', cycleId: 'c', startDate })
    expect(buildRequest(move).data).toEqual({ startDate: day })
  })
})

test.each([
  ['Europe/London', '2026-06-17T00:00:00.000Z', '2026-06-18T04:59:59.999Z'],
  ['America/Los_Angeles', '2026-06-16T21:00:00.000Z', '2026-06-17T23:59:59.999Z'],
])(
  "a day in New York reaches from %s's clock times %s to %s, at which the backend reads it",
  (accountZone, startDate, endDate) => {
    const fetch = getScheduleEventsRequest({ ...daysFrom('2026-06-17'), accountZone, run: 1 })
    expect(buildRequest(fetch).params).toMatchObject({ startDate, endDate })
  },
)

test("a changed note leaves the appointment's other fields out", () => {
  const { data } = buildRequest(editAppointmentRequest({ appointmentId: 'a', notes: 'Fasting' }))
  expect(JSON.stringify(data)).toBe('{"notes":"Fasting"}')
})
