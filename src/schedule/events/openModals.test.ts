import type { UnknownAction } from 'redux'

import { toInstant } from '@/core/time/instants'
import { responseWith } from '@test/fakeHttp'
import { aDose, aMedication, anAppointment, noEvents } from '@test/scheduleRecords'
import { initialState } from '../initialState'
import { myCareReducer } from '../reducer'
import {
  setLogAppointment,
  setLogMedication,
  setLogMedicationGroup,
  setSelectedScheduleDate,
  setSkipMedicationLogNote,
  setSkipMedicationLogReason,
  setTakenMedicationTime,
} from './actions'
import { formatAppointmentEvent, formatMedicationEvent } from './items'
import { getAppointmentInModal, getDoseGroupInModal, getDoseInModal } from './openModals'
import { getScheduleEventsRequest, unlogMedicationRequest } from './requests'
import type { MedicationEvent, ScheduleData } from './types'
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
const item = (dose: MedicationEvent) => formatMedicationEvent(dose, { medicationHowToTakeMethods })
const open = (dose: MedicationEvent) => setLogMedication(item(dose))
const shownDose = (...actions: UnknownAction[]) => getDoseInModal({ myCare: after(...actions) })
const halved = { medication: aMedication({ dosage: '1.25' }) }
const at = (time: string) => toInstant(`${DAY}T${time}`)

test.each([
  ['as it was', due('08:00'), due('08:00'), { takeTime: at('08:00') }],
  ['taken', due('08:00'), due('08:00', taken), undefined],
  ['skipped', due('08:00'), due('08:00', skipped), undefined],
  ['halved', due('08:00'), due('08:00', halved), { displayMedication: { dosage: '1.25' } }],
  ['due later', due('08:00'), due('11:00'), { date: at('11:00'), takeTime: at('11:00') }],
  ['removed', due('08:00'), aDose('other', `${DAY}T08:00`), undefined],
  ['no longer taken', due('08:00', taken), due('08:00'), undefined],
  [
    'taken at another time',
    due('08:00', taken),
    due('08:00', { ...taken, log: { date: at('09:30') } }),
    undefined,
  ],
  [
    'taken when it was, by a log with more to it',
    due('08:00', taken),
    due('08:00', { ...taken, log: { date: at('08:05'), timezone: 'Europe/London' } }),
    { takeTime: log.date },
  ],
])('a fetch brings the dose of a modal %s', (_, opened, now, expected) => {
  const shown = shownDose(open(opened), fetched({ medication_events: [now] }))
  if (expected) expect(shown).toMatchObject(expected)
  else expect(shown).toBeUndefined()
})

test('what was entered for a dose stays when the dose changes', () => {
  const entered = { takeTime: at('07:50'), skipReasonType: 'OTHER', skipReasonNotes: 'Sick' }
  const actions = [
    open(due('08:00')),
    setTakenMedicationTime(entered),
    setSkipMedicationLogReason(entered),
    setSkipMedicationLogNote(entered),
    fetched({ medication_events: [due('11:00', halved)] }),
  ]
  expect(shownDose(...actions)).toMatchObject({ ...entered, date: at('11:00') })
})

test('a dose of a day that was not fetched is known to its modal alone', () => {
  expect(shownDose(open(due('08:00')), fetched({}, '2026-06-18'))).toBeDefined()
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
  expect(shownDose(...underway)).toMatchObject({ status: 'SCHEDULED' })
  expect(shownDose(...underway, success)).toMatchObject({ status: 'SCHEDULED' })
  expect(shownDose(...underway, unlogMedicationRequest.failed({ payload }))).toBeUndefined()
})

const dose = (id: string, fields?: Partial<MedicationEvent>) => aDose(id, `${DAY}T08:00`, fields)

test.each([
  ['as they were', [dose('a'), dose('b')], [dose('a'), dose('b')], 'a b'],
  ['with a new one', [dose('a'), dose('b')], [dose('a'), dose('b'), dose('new')], 'a b'],
  [
    'without one, and one taken',
    [dose('a'), dose('b'), dose('c')],
    [dose('b', taken), dose('c')],
    'c',
  ],
  ['all taken', [dose('a'), dose('b')], [dose('a', taken), dose('b', taken)], undefined],
  [
    'no longer all taken',
    [dose('a', taken), dose('b', taken)],
    [dose('a'), dose('b', taken)],
    undefined,
  ],
])('a fetch brings the doses of a group %s', (_, opened, now, expected) => {
  const opening = setLogMedicationGroup({ medications: opened.map(item) })
  const myCare = after(opening, fetched({ medication_events: now }))
  const shown = getDoseGroupInModal({ myCare })?.medications.map(({ title }) => title)
  expect(shown?.join(' ')).toBe(expected)
})

const typing = setLogAppointment({ notes: 'Fasting', noteBefore: '' })

test.each([
  [
    'moved',
    [],
    { startDate: at('14:00'), notes: 'Ward 3' },
    { startDate: at('14:00'), notes: 'Ward 3' },
  ],
  ['attended', [], { status: 'LOGGED' }, undefined],
  [
    'moved, while a note is written',
    [typing],
    { startDate: at('14:00'), notes: 'Ward 3' },
    { startDate: at('14:00'), notes: 'Fasting' },
  ],
  ['attended, while a note is written', [typing], { status: 'LOGGED' }, { notes: 'Fasting' }],
] as const)('a fetch brings the appointment of a modal %s', (_, entered, fields, expected) => {
  const opened = formatAppointmentEvent(anAppointment('a', `${DAY}T10:00`))
  const now = anAppointment('a', `${DAY}T10:00`, fields)
  const myCare = after(setLogAppointment(opened), ...entered, fetched({ appointments: [now] }))
  const shown = getAppointmentInModal({ myCare })
  if (expected) expect(shown).toMatchObject(expected)
  else expect(shown).toBeUndefined()
})
