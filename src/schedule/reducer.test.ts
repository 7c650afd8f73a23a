import type { UnknownAction } from 'redux'

import { requestEndedWithoutAnswer } from '@/core/requests/actions'
import { toInstant } from '@/core/time/instants'
import { responseWith } from '@test/fakeHttp'
import { aDose } from '@test/scheduleRecords'
import { setSearchMedicationQuery } from './carePlan/actions'
import { searchMedicationRequest } from './carePlan/requests'
import { setLogMedication } from './events/actions'
import { formatMedicationEvent } from './events/items'
import {
  getScheduleEventsRequest,
  logMedicationRequest,
  unlogMedicationBulkRequest,
} from './events/requests'
import type { MedicationEvent } from './events/types'
import { weekAheadOf } from './events/windows'
import { initialState } from './initialState'
import { myCareReducer } from './reducer'

const after = (...actions: UnknownAction[]) => actions.reduce(myCareReducer, initialState)

function scheduleFetch(doseId: string, isOvertaken = false) {
  const request = getScheduleEventsRequest({ ...weekAheadOf('2026-06-17'), setIsLoadingFlag: true })
  const payload = { ...request.payload, isOvertaken }
  const response = responseWith({ medication_events: [aDose(doseId, '2026-06-17T08:00')] })
  return {
    request,
    answer: getScheduleEventsRequest.succeeded({ payload, response }),
    failure: getScheduleEventsRequest.failed({ payload }),
    silence: requestEndedWithoutAnswer({ ...request, payload }),
  }
}

const log = logMedicationRequest({ medicationEventId: '9', date: 0, notes: '' })

test('only the answer to the newest schedule request counts, also for the same days', () => {
  const [older, newer] = [scheduleFetch('old', true), scheduleFetch('new')]
  for (const end of [older.failure, older.silence])
    expect(after(older.request, newer.request, end).schedule.loading).toBe(true)
  expect(after(older.request, newer.request, newer.answer, log, older.answer)).toMatchObject({
    schedule: { events: [{ title: 'new' }], loading: false },
    eventsBeingLogged: ['9'],
  })
})

test.each(['failure', 'silence'] as const)(
  'a %s keeps the last events and ends the loading',
  (end) => {
    const [first, second] = [scheduleFetch('kept'), scheduleFetch('lost')]
    const { schedule } = after(first.request, first.answer, second.request, second[end])
    expect(schedule).toMatchObject({ events: [{ title: 'kept' }], loading: false })
  },
)

test('an item is in flight until each of its requests has failed, or the fresh schedule is there', () => {
  const unlog = unlogMedicationBulkRequest({ medicationEvents: ['5', '9'] })
  const failure = unlogMedicationBulkRequest.failed({ payload: unlog.payload })
  const success = logMedicationRequest.succeeded({
    payload: log.payload,
    response: responseWith({}),
  })
  const { request, answer } = scheduleFetch('9')
  expect(after(log, unlog).eventsBeingLogged).toEqual(['9', '5', '9'])
  expect(after(log, unlog, failure, success, request).eventsBeingLogged).toEqual(['9'])
  expect(after(log, success, request, answer).eventsBeingLogged).toEqual([])
})

const lateLog = { date: toInstant('2026-06-17T09:15'), skipReasonType: 'OTHER' }
const opening = (fields: Partial<MedicationEvent>) =>
  setLogMedication(
    formatMedicationEvent(aDose('d', '2026-06-17T08:00', fields), {
      medicationHowToTakeMethods: [],
    }),
  )

test.each([
  ['SCHEDULED', undefined, '08:00', null],
  ['LOGGED', lateLog, '09:15', null],
  ['SKIPPED', lateLog, '09:15', 'OTHER'],
] as const)(
  'a %s dose opens with its own time and reason',
  (status, doseLog, time, skipReasonType) => {
    const earlier = opening({
      status: 'SKIPPED',
      log: { date: lateLog.date, skipReasonType: 'SIDE_EFFECTS' },
    })
    expect(after(earlier, opening({ status, log: doseLog })).logMedication).toMatchObject({
      takeTime: toInstant(`2026-06-17T${time}`),
      isSkipped: status === 'SKIPPED',
      skipReasonType,
    })
  },
)

test('suggestions for a text that is no longer in the field are ignored', () => {
  const found = (searchQuery: string, name: string) =>
    searchMedicationRequest.succeeded({
      payload: { searchQuery },
      response: responseWith([{ name, externalId: '1' }]),
    })
  const state = after(
    setSearchMedicationQuery({ searchQuery: 'le' }),
    found('le', 'Letrozole'),
    found('l', 'Lactulose'),
    searchMedicationRequest.failed({ payload: { searchQuery: 'l' } }),
  )
  expect(state.searchMedication.searchResults).toMatchObject([{ name: 'Letrozole' }])
})
