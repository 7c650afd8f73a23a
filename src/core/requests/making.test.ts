import { addMedicationRequest, submitAddAppointmentRequest } from '@/schedule/carePlan/requests'
import type { MedicationToAdd } from '@/schedule/carePlan/types'
import { initialState } from '@/schedule/initialState'
import * as logs from '@/tracking/log/submitRequests'
import { patients } from '@backend/accounts/patients'
import type { Fault } from '@backend/core/faults'
import { createServer } from '@backend/server'
import { logTypeOf } from '@backend/tracking/logTypes'
import { fakeHttp } from '@test/fakeHttp'
import { logTime } from '@test/logs'
import { forgetEverything } from '@test/phoneServices'
import { ANN, createSignedInStore, storeTokens } from '@test/signedInStore'
import { globalGetCurrentRoute } from '../navigation/globalNavigation'
import type { RequestAction } from './types'

jest.mock('../navigation/globalNavigation')
const openForm = (key: string) =>
  jest.mocked(globalGetCurrentRoute).mockReturnValue({ key, name: 'AForm' })

beforeEach(async () => {
  await forgetEverything()
  openForm('first')
})

const { email } = patients.empty
const answerIsLost: Fault = { path: '', method: 'POST', status: 502, times: 1, isCarriedOut: true }

/** A patient whose phone speaks with the stand-in, which shows what it has stored. */
async function signIn() {
  const server = createServer()
  async function ask(method: string, url: string, payload?: object, token?: string) {
    const headers = { authorization: `Bearer ${token}` }
    return server.inject({ method: method as 'GET', url, payload, headers })
  }
  const { accessToken } = (await ask('POST', `/control/tokens/${email}`)).json()
  const calls = fakeHttp(async ({ method, path, body, token }) => {
    const answer = await ask(method, `/${path}`, body as object, token)
    return { status: answer.statusCode, text: answer.body }
  })
  const { dispatch } = createSignedInStore()
  storeTokens(ANN, accessToken)

  return {
    breakDown: (...faults: Fault[]) => ask('PUT', '/control/faults', faults),
    save: (request: RequestAction) =>
      new Promise<boolean>((onEnd) => {
        dispatch({ ...request, payload: { ...Object(request.payload), onEnd } })
      }),
    posts: () => calls.filter(({ method }) => method === 'POST').length,
    async stored() {
      const lists = [
        `/control/logs/${email}`,
        '/api/v1/current/medications',
        '/api/v1/current/appointments?startDate=2020-01-01&endDate=2040-01-01',
      ]
      const answers = await Promise.all(
        lists.map((list) => ask('GET', list, undefined, accessToken)),
      )
      return answers.flatMap((answer) => answer.json())
    },
  }
}

const medicine = (fields: Partial<MedicationToAdd>, known: string[] = []) =>
  addMedicationRequest({
    medicationData: {
      ...initialState.medicationToAdd,
      name: 'Letrozole',
      dosage: '25',
      dosageUnit: 'mg',
      frequency: 'DAILY',
      startDate: '2026-06-17',
      times: ['20:00', '08:00'],
      ...fields,
    },
    isAsNeeded: false,
    timezone: 'America/New_York',
    known,
  })

const appointment = (notes: string) =>
  submitAddAppointmentRequest({
    appointmentType: 'SCAN',
    appointmentTypeCustom: '',
    contact: '',
    startTime: '2026-06-20T10:00:00-04:00',
    endTime: '2026-06-20T11:00:00-04:00',
    location: '',
    notes,
    appointmentQuestions: [],
  })

const date = logTime('2026-06-17T09:15')
const later = logTime('2026-06-17T09:17')
const night = { bedTime: '2026-06-16T22:00:00.000Z', wakeupTime: '2026-06-17T06:00:00.000Z' }

const activity = logs.submitLogActivityRequest({
  logTypeId: logTypeOf('WALKING').logTypeId,
  duration: '20',
  notes: '',
  date,
})
const temperature = logs.submitLogTemperatureRequest({ value: '38.5', notes: 'Shivery', date })
const weight = logs.submitLogWeightRequest({ value: 70.5, date })
const sleep = logs.submitLogSleepRequest({ value: { ...night, wakeupFeeling: 0.5 }, date })
const pressure = logs.submitLogBloodPressureRequest({
  value: { systolic: '120', diastolic: '80' },
  date,
})

test.each([
  ['an activity', activity, activity, { data: { durationMins: '20' } }],
  ['a temperature', temperature, temperature, { data: { value: '38.5' } }],
  ['a weight', weight, weight, { data: { value: 70.5 } }],
  ['a night', sleep, sleep, { data: night }],
  ['a blood pressure', pressure, pressure, { data: { systolic: '120' } }],
  ['an appointment', appointment(''), appointment(''), { appointmentType: 'SCAN' }],
  ['a medicine', medicine({}), medicine({}), { dosage: '25' }],
  ['a corrected medicine', medicine({}), medicine({ dosage: '2.5' }), { dosage: '2.5' }],
  ['a corrected appointment', appointment(''), appointment('Fast'), { notes: 'Fast' }],
  [
    'a corrected symptom',
    logs.submitLogSymptomRequest({ logTypeId: logTypeOf('RASH').logTypeId, grade: 3, date }),
    logs.submitLogSymptomRequest({ logTypeId: logTypeOf('RASH').logTypeId, grade: 1, date }),
    { data: { grade: 1 } },
  ],
  [
    'a feeling a little later',
    logs.submitLogFeelingRequest({ value: 40, date }),
    logs.submitLogFeelingRequest({ value: 42, date: later }),
    { data: { value: '0.42' }, date: later },
  ],
  [
    'a reading whose time is corrected',
    temperature,
    logs.submitLogTemperatureRequest({ value: '38.5', date: logTime('2026-06-17T07:15') }),
    { date: logTime('2026-06-17T07:15') },
  ],
])('%s whose answer was lost is there once after the next try', async (_, first, next, record) => {
  const { breakDown, save, stored } = await signIn()
  await breakDown(answerIsLost)
  expect(await save(first)).toBe(false)
  expect(await stored()).toHaveLength(1)
  expect(await save(next)).toBe(true)
  expect(await stored()).toMatchObject([record])
})

test.each([
  ['another medicine', medicine({}), medicine({ name: 'Senna' })],
  ['another plan of the same medicine', medicine({}), medicine({ times: ['12:00'] })],
  [
    'a later reading',
    temperature,
    logs.submitLogTemperatureRequest({ value: '38.5', date: logTime('2026-06-17T12:00') }),
  ],
])('%s from another form stands beside the one whose answer was lost', async (_, first, next) => {
  const { breakDown, save, stored } = await signIn()
  await breakDown(answerIsLost)
  await save(first)
  openForm('second')
  await save(next)
  expect(await stored()).toHaveLength(2)
})

test.each([
  ['a medicine', medicine({})],
  ['a reading', temperature],
  ['an appointment', appointment('')],
])('%s that is entered anew after its answer was lost is there once', async (_, request) => {
  const { breakDown, save, stored } = await signIn()
  await breakDown(answerIsLost)
  await save(request)
  openForm('second')
  await save(request)
  expect(await stored()).toHaveLength(1)
})

test('a medicine of the same plan that was there before outlives a correction', async () => {
  const { breakDown, save, stored } = await signIn()
  await save(medicine({}))
  const known = (await stored()).map(({ medicationId }) => medicationId)
  await breakDown({ ...answerIsLost, isCarriedOut: false })
  await save(medicine({}, known))
  await save(medicine({ dosage: '2.5' }, known))
  expect(await stored()).toMatchObject([{ dosage: '25' }, { dosage: '2.5' }])
})

test('a save whose answer was lost is not sent again before it is known what became of it', async () => {
  const { breakDown, save, stored, posts } = await signIn()
  const listFails = { path: '/current/medications', status: 500 }
  await breakDown({ ...answerIsLost, isCarriedOut: false }, listFails)
  const senna = medicine({ name: 'Senna' })
  await save(senna)
  expect(await save(senna)).toBe(false)
  expect(posts()).toBe(1)

  await breakDown()
  expect(await save(senna)).toBe(true)
  expect(await stored()).toHaveLength(1)
})
