import { signinRequest } from '@/accounts/authentication/requests'
import {
  addMedicationRequest,
  getAllMedicationsRequest,
  submitAddAppointmentRequest,
} from '@/schedule/carePlan/requests'
import type { MedicationToAdd } from '@/schedule/carePlan/types'
import { logMedicationBulkRequest, logMedicationRequest } from '@/schedule/events/requests'
import { initialState } from '@/schedule/initialState'
import { saveTemperature } from '@/tracking/log/actions'
import { getWarning } from '@/tracking/log/promptSelectors'
import { deleteLogRequest } from '@/tracking/log/requests'
import * as logs from '@/tracking/log/submitRequests'
import { createDemoPatient, patients } from '@backend/accounts/patients'
import type { Fault } from '@backend/core/faults'
import { createServer } from '@backend/server'
import { logTypeOf } from '@backend/tracking/logTypes'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { logTime } from '@test/logs'
import { forgetEverything } from '@test/phoneServices'
import { senderTo } from '@test/senderTo'
import { ANN, createSignedInStore, storeTokens } from '@test/signedInStore'
import {
  GENERAL_ERROR_MESSAGE,
  GENERAL_IN_DOUBT_MESSAGE,
  GENERAL_INPUT_ERROR_MESSAGE,
} from '../errors/messages'
import { getErrorMessage } from '../errors/selectors'
import { getActiveRequests } from '../loading/selectors'
import { stateRestored } from '../storedState/actions'
import type { RequestAction } from './types'

jest.mock('../navigation/globalNavigation')

beforeEach(forgetEverything)

const A_DAY_IN_SUMMER = { time: Date.parse('2026-06-17T12:00Z'), zone: 'America/New_York' }

const answerIsLost: Fault = { path: '', method: 'POST', status: 504, times: 1, isCarriedOut: true }
const nothingIsDone: Fault = { ...answerIsLost, isCarriedOut: false }
const lineIsDead: Fault = { path: '', method: 'GET', status: 504 }

/** A patient whose phone speaks with the stand-in, which shows what it has stored. */
async function signIn({ email } = patients.empty) {
  const server = createServer({ start: A_DAY_IN_SUMMER })
  async function ask(method: string, url: string, payload?: object, token?: string) {
    const headers = { authorization: `Bearer ${token}` }
    return server.inject({ method: method as 'GET', url, payload, headers })
  }
  const { projects } = createDemoPatient().record
  const { accessToken } = (await ask('POST', `/control/tokens/${email}`)).json()
  fakeHttp(async ({ method, path, body, token }) => {
    const answer = await ask(method, `/${path}`, body as object, token)
    return { status: answer.statusCode, text: answer.body }
  })
  const { dispatch, getState } = createSignedInStore()
  storeTokens(ANN, accessToken)
  dispatch(stateRestored({ user: { ...getState().user, projects } }))

  return {
    breakDown: (...faults: Fault[]) => ask('PUT', '/control/faults', faults),
    save: (request: RequestAction) =>
      new Promise<boolean>((onEnd) => {
        dispatch({ ...request, payload: { ...Object(request.payload), onEnd } })
      }),
    state: getState,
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

const medicine = (fields: Partial<MedicationToAdd> = {}) =>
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
  })

const appointment = (notes = '') =>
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

const rash = logs.submitLogSymptomRequest({
  logTypeId: logTypeOf('RASH').logTypeId,
  grade: 1,
  date,
})
const feeling = (value: number, at: string) =>
  logs.submitLogFeelingRequest({ value, date: logTime(at) })
const reading = (value: string) => logs.submitLogTemperatureRequest({ value, date })

const made = {
  'an activity': activity,
  'a temperature': temperature,
  'a symptom': rash,
  'a weight': weight,
  'a night': sleep,
  'a blood pressure': pressure,
  'a feeling': feeling(40, '2026-06-17T09:15'),
  'a daily medicine': medicine(),
  'a cyclic medicine': medicine({
    frequency: 'CYCLIC',
    cyclicSubtype: '21_ON_7_OFF',
    daysOn: '21',
    daysOff: '7',
    numberOfCycles: '6',
  }),
  'a medicine every two weeks': medicine({ frequency: 'INTERVAL_DAYS', howOften: 'EVERY_2_WEEKS' }),
  'an as-needed medicine': medicine({ frequency: 'AS_NEEDED', times: null, notes: 'For pain' }),
  'an appointment': appointment('Fast from midnight'),
}

test.each(Object.entries(made))(
  '%s whose answer was lost is saved, and the user sees no error',
  async (_, request) => {
    const { breakDown, save, stored } = await signIn()
    await breakDown(answerIsLost)
    expect(await save(request)).toBe(true)
    expect(await stored()).toHaveLength(1)
  },
)

test.each(Object.entries(made))(
  '%s that is saved again once the line is back is there once',
  async (_, request) => {
    const { breakDown, save, stored } = await signIn()
    await breakDown(answerIsLost, lineIsDead)
    expect(await save(request)).toBe(false)
    await breakDown()
    expect(await save(request)).toBe(true)
    expect(await stored()).toHaveLength(1)
  },
)

test.each([
  ['the next feeling', feeling(20, '2026-06-17T09:15'), feeling(80, '2026-06-17T21:00')],
  ['a fever and a normal temperature', reading('39.2'), reading('36.8')],
  ['a corrected medicine', medicine(), medicine({ times: ['12:00'] })],
  ['an appointment with other notes', appointment('Fast'), appointment('Ask about the rash')],
])('%s takes away nothing whose answer was lost', async (_, first, next) => {
  const { breakDown, save, stored } = await signIn()
  await breakDown(answerIsLost, lineIsDead)
  await save(first)
  await breakDown()
  const before = await stored()
  expect(await save(next)).toBe(true)
  expect(await stored()).toHaveLength(2)
  expect(await stored()).toEqual(expect.arrayContaining(before))
})

test('a fever whose answer was lost outlives tries that fail', async () => {
  const { breakDown, save, stored } = await signIn()
  await breakDown(answerIsLost, lineIsDead)
  await save(temperature)
  await breakDown({ path: '', status: 504 })
  expect(await save(temperature)).toBe(false)
  await breakDown()
  expect(await stored()).toMatchObject([{ data: { value: '38.5' } }])
})

test("what somebody else has entered is not taken for the user's own", async () => {
  const { breakDown, save, stored } = await signIn()
  await save(appointment('Bring your tablets'))
  await breakDown(nothingIsDone)
  expect(await save(appointment('Ask about the rash'))).toBe(false)
  expect(await save(appointment('Ask about the rash'))).toBe(true)
  expect(await stored()).toMatchObject([
    { notes: 'Bring your tablets' },
    { notes: 'Ask about the rash' },
  ])
})

test('the warning of a programme arrives although the answer was lost', async () => {
  const { breakDown, save, state } = await signIn(patients.demo)
  await breakDown(answerIsLost)
  expect(await save(saveTemperature({ value: '38.5', unit: 'celsius', date }))).toBe(true)
  const warning = getWarning('DANGEROUS_TEMPERATURE_MODAL')(state())
  expect(warning).toMatchObject({ isSaved: true, notes: [expect.any(Object)] })
})

test.each([400, 504])(
  'a fever that was found is saved, and warned of, though the programmes cannot be asked (%d)',
  async (status) => {
    const { breakDown, save, state, stored } = await signIn()
    await breakDown(answerIsLost, { path: '', method: 'PATCH', status })
    expect(await save(saveTemperature({ value: '38.5', unit: 'celsius', date }))).toBe(true)
    expect(getWarning('DANGEROUS_TEMPERATURE_MODAL')(state())).toMatchObject({ isSaved: true })
    expect(getErrorMessage(state())).toBeFalsy()
    expect(await stored()).toHaveLength(1)
  },
)

test('after a time-out, the spinner waits anew while the app looks for what was saved', async () => {
  const [post, list] = [lateAnswer<Answer>(), lateAnswer<Answer>()]
  fakeHttp(({ method }) => (method === 'POST' ? post.answer : list.answer))
  const send = senderTo(createSignedInStore())
  const waits = getActiveRequests(await send(logs.submitLogWeightRequest({ value: 71, date })))
  post.give({ status: 504 })
  const newWaits = getActiveRequests(await send({ type: 'MOMENT' }))
  expect(newWaits).toEqual(expect.arrayContaining(waits))
  expect(newWaits).not.toBe(waits)
})

test('what is saved again before its answer has come is there once', async () => {
  const { save, stored } = await signIn()
  const [isStored, answer] = [lateAnswer(), lateAnswer()]
  const exchange = globalThis.fetch
  globalThis.fetch = async (url, call) => {
    const response = await exchange(url, call)
    if (call?.method !== 'POST') return response
    isStored.give()
    await answer.answer
    return response
  }
  const first = save(activity)
  await isStored.answer
  const second = save(activity)
  answer.give()
  expect(await Promise.all([first, second])).toEqual([true, true])
  expect(await stored()).toHaveLength(1)
})

test('two walks of the same length are there twice, though the answer to the first was lost', async () => {
  const { breakDown, save, stored } = await signIn()
  await breakDown(answerIsLost)
  await save(activity)
  await save(activity)
  expect(await stored()).toHaveLength(2)
})

const dose = { medicationEventId: 'dose', notes: '' }
const oneTime = { date: Date.parse('2026-06-17T09:15Z') }

test.each([
  ['a medicine', medicine(), GENERAL_IN_DOUBT_MESSAGE],
  ['a reading', weight, GENERAL_IN_DOUBT_MESSAGE],
  ['a deletion', deleteLogRequest({ logId: 1 }), GENERAL_IN_DOUBT_MESSAGE],
  [
    'a group of doses',
    logMedicationBulkRequest({ medicationEvents: [dose], ...oneTime }),
    GENERAL_IN_DOUBT_MESSAGE,
  ],
  [
    'a dose',
    logMedicationRequest({ ...dose, ...oneTime }),
    'app.mycare.logMedicationModal.mayBeSaved',
  ],
  ['a feeling', feeling(40, '2026-06-17T09:15'), 'app.logs.feelingSeverity.notSaved'],
  ['a list', getAllMedicationsRequest(), GENERAL_ERROR_MESSAGE],
  ['a sign-in', signinRequest({ email: ANN, password: 'secret' }), GENERAL_ERROR_MESSAGE],
])('of %s without an answer the user is told what is known', async (_, request, message) => {
  const { breakDown, save, state } = await signIn()
  await breakDown({ path: '', status: 504 })
  await save(request)
  expect(getErrorMessage(state())).toBe(message)
})

test('a refusal leaves no doubt', async () => {
  const { breakDown, save, state } = await signIn()
  await breakDown({ path: '', method: 'POST', status: 422 })
  await save(medicine())
  expect(getErrorMessage(state())).toBe(GENERAL_INPUT_ERROR_MESSAGE)
})
