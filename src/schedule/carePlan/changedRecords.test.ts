import type { UnknownAction } from 'redux'

import { stateRestored } from '@/core/storedState/actions'
import { addMedication, readMedication, recordOf } from '@backend/schedule/medications'
import type { MedicationBody } from '@backend/schedule/medications'
import { emptyPlan } from '@backend/schedule/pastPlan'
import { fakeHttp, responseWith } from '@test/fakeHttp'
import { aDose, aMedication, anAppointment } from '@test/scheduleRecords'
import { settled } from '@test/settled'
import { createSignedInStore } from '@test/signedInStore'
import { formatAppointmentEvent, formatMedicationEvent } from '../events/items'
import { setCurrentTimezone } from '../timezone/actions'
import { patchUpdateScheduleRequest } from '../timezone/requests'
import { changedMedication } from './changedRecords'
import { formatMedicationData } from './formatMedicationData'
import {
  editAppointmentRequest,
  editMedicationRequest,
  editNextCycleStartDateRequest,
} from './requests'
import type { Cycle, MedicationData, MedicationRecord } from './types'

jest.mock('@/core/navigation/globalNavigation')

const TODAY = '2026-06-17'
const cycles: Cycle[] = [
  { cycleId: 'c1', startDate: '2026-06-01' },
  { cycleId: 'c2', startDate: '2026-06-22' },
  { cycleId: 'c3', startDate: '2026-07-13' },
]

/** The records from which forms open after a change, while nothing can be fetched anew. */
async function recordsAfter(change: UnknownAction, answer: object) {
  fakeHttp(({ method }) => (method === 'GET' ? { status: 500 } : { body: answer }))
  const recurringSchedule = { lengthDays: 21, numberOfCycles: 3, cycles }
  const medication = aMedication({ dosage: '10', recurringSchedule })
  const appointment = anAppointment('a', '2026-06-20T10:00', { notes: 'Come fasting' })
  const events = [
    formatMedicationEvent(aDose('d', TODAY, { medication }), { medicationHowToTakeMethods: [] }),
    formatAppointmentEvent(appointment),
  ]
  const store = createSignedInStore()
  const schedule = { selectedDate: TODAY, events, loading: false }
  const myCare = { medications: [medication], appointments: [appointment], schedule }
  store.dispatch(stateRestored({ myCare }))
  store.dispatch(setCurrentTimezone('Europe/London'))
  store.dispatch(change)
  for (let request = 0; request < 3; request++) await settled()
  return store.getState().myCare
}

const twice = <Item>(item: Item) => [item, item]
const newDose = { frequency: 'DAILY', dosage: '20' } as const
const newTime = { appointmentId: 'a', startTime: '2026-06-20T15:00:00-04:00' }

test.each<[string, UnknownAction, object, object, string]>([
  [
    'as it was sent',
    editMedicationRequest({ medicationId: 'm1', medicationData: newDose }),
    {},
    { dosage: '20' },
    '20 mg',
  ],
  [
    'as the answer has it',
    editMedicationRequest({ medicationId: 'm1', medicationData: newDose }),
    aMedication({ dosage: '20.0' }),
    { dosage: '20.0' },
    '20.0 mg',
  ],
  [
    'in the zone to which all were adjusted',
    patchUpdateScheduleRequest(),
    {},
    { timezone: 'Europe/London', dosage: '10' },
    '10 mg',
  ],
])(
  'with nothing to fetch, a medication stands in the list, with its doses and on their cards %s',
  async (_, change, answer, now, strength) => {
    const { medications, schedule } = await recordsAfter(change, answer)
    const [dose] = schedule.events
    expect([medications[0], 'medication' in dose && dose.medication]).toMatchObject(twice(now))
    expect(dose).toMatchObject({ descriptionMain: strength })
  },
)

test.each([
  ['as it was sent', {}, '2026-06-20T19:00:00.000Z'],
  ['as the answer has it', anAppointment('a', '2026-06-20T15:05'), '2026-06-20T19:05:00.000Z'],
])('with nothing to fetch, an appointment stands everywhere %s', async (_, answer, startDate) => {
  const { appointments, schedule } = await recordsAfter(editAppointmentRequest(newTime), answer)
  const now = { startDate, notes: 'Come fasting' }
  expect([appointments[0], schedule.events[1]]).toMatchObject(twice(now))
})

test('the cycles after one that was delayed are delayed with it', async () => {
  const delay = { medicationId: 'm1', cycleId: 'c2', startDate: '2026-06-25' }
  const { medications } = await recordsAfter(editNextCycleStartDateRequest(delay), {})
  const days = medications[0].recurringSchedule?.cycles.map(({ startDate }) => startDate)
  expect(days).toEqual(['2026-06-01', '2026-06-25', '2026-07-16'])
})

const asHeld = (body: object): MedicationBody => JSON.parse(JSON.stringify(body))

test.each<[Partial<MedicationRecord>, MedicationData]>([
  [{}, { endDate: '2026-07-01', completeMedication: true }],
  [{ endDate: '2026-07-01' }, { notes: 'With water' }],
  [{ frequency: 'SPECIFIC_DAYS' }, { chosenDays: { 2: true, 5: true }, times: ['20:30'] }],
  [{ frequency: 'CYCLIC' }, { cyclicSubtype: '3_ON_25_OFF', daysOn: '3', daysOff: '25' }],
])('without an answer, %j with %j stands as the backend has it', (fields, change) => {
  const schedule = { days: [0], times: ['08:00'] }
  const recurringSchedule = { lengthDays: 28 }
  const body = { ...aMedication(fields), snomedId: '7', schedule, recurringSchedule }
  const held = addMedication(emptyPlan(), body, 0)
  const before = recordOf(held, TODAY)
  const medicationData: MedicationData = {
    ...{
      name: 'Letrozole',
      externalId: '7',
      dosage: '5',
      dosageUnit: 'mg',
      howToTake: 'WITH_FOOD',
    },
    ...{ frequency: before.frequency, startDate: before.startDate, timezone: before.timezone },
    ...{ times: ['08:00'], ...change },
  }
  const after = changedMedication(
    before,
    editMedicationRequest.succeeded({
      payload: { medicationId: held.medicationId, medicationData },
      response: responseWith({}),
    }),
  )
  Object.assign(held, readMedication(asHeld(formatMedicationData(medicationData)), held))
  expect(after).toEqual(recordOf(held, TODAY))
})
