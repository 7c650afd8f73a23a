import type { UnknownAction } from 'redux'

import { toInstant } from '@/core/time/instants'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { aDose, aMedication, anAppointment } from '@test/scheduleRecords'
import { settled } from '@test/settled'
import { createSignedInStore } from '@test/signedInStore'
import { fetchSchedule, setSelectedScheduleDate } from './actions'
import { keyOf } from './kinds'
import {
  logAppointmentRequest,
  logMedicationBulkRequest,
  logMedicationRequest,
  unlogAppointmentRequest,
  unlogMedicationBulkRequest,
  unlogMedicationRequest,
} from './requests'
import { getEventsBeingLogged, getScheduleEvents } from './selectors'
import { daysFrom } from './windows'

const DAY = '2026-06-17'
const date = toInstant(`${DAY}T09:15`)
const logged = { status: 'LOGGED', log: { date } } as const

const body = {
  medication_events: [
    aDose('one', `${DAY}T08:00`),
    aDose('two', `${DAY}T08:00`),
    aDose('taken', `${DAY}T08:00`, logged),
    aDose('needed', `${DAY}T09:15`, {
      ...logged,
      medication: aMedication({ frequency: 'AS_NEEDED' }),
    }),
  ],
  appointments: [
    anAppointment('scan', `${DAY}T08:00`),
    anAppointment('visited', `${DAY}T09:00`, logged),
  ],
}
const asFetched = {
  'medication-one': 'SCHEDULED',
  'medication-two': 'SCHEDULED',
  'medication-taken': 'LOGGED',
  'medication-needed': 'LOGGED',
  'appointment-scan': 'SCHEDULED',
  'appointment-visited': 'LOGGED',
}

const dose = (medicationEventId: string) => ({ medicationEventId, date, notes: '' })
const visit = (appointmentId: string) => ({ appointmentId, appointmentType: 'SCAN', date })

test.each<[string, UnknownAction, object]>([
  ['a log', logMedicationRequest(dose('one')), { 'medication-one': 'LOGGED' }],
  [
    'a skip',
    logMedicationRequest({ ...dose('one'), logType: 'SKIPPED' }),
    { 'medication-one': 'SKIPPED' },
  ],
  [
    'a log of two',
    logMedicationBulkRequest({ medicationEvents: [dose('one'), dose('two')], date }),
    { 'medication-one': 'LOGGED', 'medication-two': 'LOGGED' },
  ],
  ['an un-take', unlogMedicationRequest(dose('taken')), { 'medication-taken': 'SCHEDULED' }],
  [
    'an un-take of all',
    unlogMedicationBulkRequest({ medicationEvents: ['taken', 'needed'] }),
    { 'medication-taken': 'SCHEDULED', 'medication-needed': undefined },
  ],
  ['a visit', logAppointmentRequest(visit('scan')), { 'appointment-scan': 'LOGGED' }],
  [
    'a visit taken back',
    unlogAppointmentRequest(visit('visited')),
    { 'appointment-visited': 'SCHEDULED' },
  ],
])(
  '%s shows without the fetch that follows it, and against one that began before',
  async (_, request, changes) => {
    const early = lateAnswer<Answer>()
    const fetches: (Answer | Promise<Answer>)[] = [{ body }, early.answer]
    fakeHttp(({ path }) => {
      if (path.includes('current/schedule')) return fetches.shift() ?? { status: 500 }
      return { body: path.endsWith('medications') ? [] : {} }
    })
    const { dispatch, getState } = createSignedInStore()
    const standing = () =>
      Object.fromEntries(getScheduleEvents(getState()).map((item) => [keyOf(item), item.status]))
    const fetchDay = fetchSchedule(daysFrom(DAY))

    for (const action of [setSelectedScheduleDate({ selectedDate: DAY }), fetchDay, fetchDay]) {
      dispatch(action)
      await settled()
    }
    dispatch(request)
    await settled()
    await settled()
    early.give({ body })
    await settled()
    expect(standing()).toEqual({ ...asFetched, ...changes })
    expect(getEventsBeingLogged(getState())).toEqual([])

    fetches.push({ body })
    dispatch(fetchDay)
    await settled()
    expect(standing()).toEqual(asFetched)
  },
)
