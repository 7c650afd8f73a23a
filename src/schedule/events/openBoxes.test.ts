import type { UnknownAction } from 'redux'

import { toInstant } from '@/core/time/instants'
import { responseWith } from '@test/fakeHttp'
import { aDose, aMedication, anAppointment, noEvents } from '@test/scheduleRecords'
import { initialState } from '../initialState'
import { myCareReducer } from '../reducer'
import type { MyCareState } from '../types'
import { setSelectedScheduleDate } from './actions'
import { formatAppointmentEvent, formatMedicationEvent } from './items'
import { isAppointmentAsInBox, isDoseAsInBox } from './openBoxes'
import { getScheduleEventsRequest, unlogMedicationRequest } from './requests'
import type { ScheduleData } from './types'
import { daysFrom } from './windows'

const DAY = '2026-06-17'
const log = { date: toInstant(`${DAY}T08:05:20`) }
const taken = { status: 'LOGGED', log } as const
const skipped = { status: 'SKIPPED', log } as const

const reduce = (actions: UnknownAction[], state = initialState) =>
  actions.reduce(myCareReducer, state)

let run = 0
function fetched(data: Partial<ScheduleData>, day = DAY) {
  const payload = { ...daysFrom(day, day), accountZone: 'Europe/London', run: ++run }
  const response = responseWith({ ...noEvents, ...data })
  return getScheduleEventsRequest.succeeded({ payload, response })
}

const inBox = (dose: ReturnType<typeof aDose>) =>
  formatMedicationEvent(dose, { medicationHowToTakeMethods: [] })
const due = (time: string, fields?: Parameters<typeof aDose>[2]) =>
  aDose('d', `${DAY}T${time}`, fields)
const onDay = setSelectedScheduleDate({ selectedDate: DAY })
const isTrue = (myCare: MyCareState, dose = due('08:00')) => isDoseAsInBox({ myCare }, inBox(dose))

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
])('a fetch brings a dose %s', (_, opened, now, expected) => {
  expect(isTrue(reduce([onDay, fetched({ medication_events: [now] })]), opened)).toBe(expected)
})

test('a dose of a day that was not fetched is known to its box alone', () => {
  expect(isTrue(reduce([onDay, fetched({}, '2026-06-18')]))).toBe(true)
})

test('a dose that is being un-skipped is open in its box, and in its card unless that fails', () => {
  const unskip = unlogMedicationRequest({ medicationEventId: 'd' })
  const { payload } = unskip
  const underway = reduce([onDay, unskip, fetched({ medication_events: [due('08:00', skipped)] })])
  const succeeded = unlogMedicationRequest.succeeded({ payload, response: responseWith({}) })
  const failed = unlogMedicationRequest.failed({ payload })
  expect(
    [underway, reduce([succeeded], underway), reduce([failed], underway)].map((state) =>
      isTrue(state),
    ),
  ).toEqual([true, true, false])
})

test.each([
  ['as it was, with a note', '10:00', { notes: 'Fasting' }, true],
  ['attended', '10:00', { status: 'LOGGED' }, false],
  ['moved', '14:00', {}, false],
  ['elsewhere', '10:00', { location: 'Ward 3' }, false],
] as const)('a fetch brings an appointment %s', (_, time, fields, expected) => {
  const now = anAppointment('a', `${DAY}T${time}`, fields)
  const opened = formatAppointmentEvent(anAppointment('a', `${DAY}T10:00`))
  const myCare = reduce([onDay, fetched({ appointments: [now] })])
  expect(isAppointmentAsInBox({ myCare }, opened)).toBe(expected)
})
