import type { UnknownAction } from 'redux'

import { toInstant } from '@/core/time/instants'
import { responseWith } from '@test/fakeHttp'
import { aDose, aMedication, anAppointment, noEvents } from '@test/scheduleRecords'
import { initialState } from '../initialState'
import { myCareReducer } from '../reducer'
import type { MyCareState } from '../types'
import { setLogAppointment, setLogMedication, setSelectedScheduleDate } from './actions'
import { formatAppointmentEvent, formatMedicationEvent } from './items'
import { isAppointmentAsInModal, isDoseAsInModal } from './openModals'
import { getScheduleEventsRequest, unlogMedicationRequest } from './requests'
import type { AppointmentItem, MedicationEvent, ScheduleData } from './types'
import { daysFrom } from './windows'

const DAY = '2026-06-17'
const log = { date: toInstant(`${DAY}T08:05:20`) }
const taken = { status: 'LOGGED', log } as const
const skipped = { status: 'SKIPPED', log } as const
const medicationHowToTakeMethods: [] = []

const after = (...actions: UnknownAction[]) =>
  [setSelectedScheduleDate({ selectedDate: DAY }), ...actions].reduce(myCareReducer, initialState)

function fetched(data: Partial<ScheduleData>, day = DAY) {
  const payload = { ...daysFrom(day), accountZone: 'Europe/London', run: 1 }
  const response = responseWith({ ...noEvents, ...data })
  return getScheduleEventsRequest.succeeded({ payload, response })
}

const due = (time: string, fields?: Partial<MedicationEvent>) =>
  aDose('d', `${DAY}T${time}`, fields)
const open = (dose: MedicationEvent) =>
  setLogMedication(formatMedicationEvent(dose, { medicationHowToTakeMethods }))
const isDoseTrue = (myCare: MyCareState) =>
  isDoseAsInModal({ myCare }, { ...myCare.logMedication, medication: aMedication() })

test.each([
  ['as it was', due('08:00'), due('08:00'), true],
  ['taken', due('08:00'), due('08:00', taken), false],
  ['skipped', due('08:00'), due('08:00', skipped), false],
  ['halved', due('08:00'), due('08:00', { medication: aMedication({ dosage: '1.25' }) }), false],
  ['due later', due('08:00'), due('11:00'), false],
  ['removed', due('08:00'), aDose('other', `${DAY}T08:00`), false],
  ['no longer taken', due('08:00', taken), due('08:00'), false],
  [
    'taken at another time',
    due('08:00', taken),
    due('08:00', { ...taken, log: { date: toInstant(`${DAY}T09:30`) } }),
    false,
  ],
  [
    'taken when it was, by a log with more to it',
    due('08:00', taken),
    due('08:00', { ...taken, log: { date: toInstant(`${DAY}T08:05`), timezone: 'Europe/London' } }),
    true,
  ],
])('a fetch brings the dose of a modal %s', (_, opened, now, expected) => {
  expect(isDoseTrue(after(open(opened), fetched({ medication_events: [now] })))).toBe(expected)
})

test('a dose of a day that was not fetched is known to its modal alone', () => {
  expect(isDoseTrue(after(open(due('08:00')), fetched({}, '2026-06-18')))).toBe(true)
})

test('a dose is open in its modal while it is un-skipped, and afterwards unless that has failed', () => {
  const unskip = unlogMedicationRequest({ medicationEventId: 'd' })
  const { payload } = unskip
  const underway = [
    unskip,
    open(due('08:00')),
    fetched({ medication_events: [due('08:00', skipped)] }),
  ]
  const success = unlogMedicationRequest.succeeded({ payload, response: responseWith({}) })
  expect(isDoseTrue(after(...underway))).toBe(true)
  expect(isDoseTrue(after(...underway, success))).toBe(true)
  expect(isDoseTrue(after(...underway, unlogMedicationRequest.failed({ payload })))).toBe(false)
})

test.each([
  ['as it was, with a note', '10:00', { notes: 'Fasting' }, true],
  ['attended', '10:00', { status: 'LOGGED' }, false],
  ['moved', '14:00', {}, false],
  ['elsewhere', '10:00', { location: 'Ward 3' }, false],
] as const)('a fetch brings the appointment of a modal %s', (_, time, fields, expected) => {
  const opened = formatAppointmentEvent(anAppointment('a', `${DAY}T10:00`))
  const now = anAppointment('a', `${DAY}T${time}`, fields)
  const myCare = after(setLogAppointment(opened), fetched({ appointments: [now] }))
  expect(isAppointmentAsInModal({ myCare }, myCare.logAppointment as AppointmentItem)).toBe(
    expected,
  )
})
