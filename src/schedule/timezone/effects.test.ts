import {
  getUserDetailsRequest,
  getUserProjectsRequest,
  patchUserDataRequest,
} from '@/accounts/user/requests'
import { GENERAL_IN_DOUBT_MESSAGE } from '@/core/errors/messages'
import { getActiveRequests } from '@/core/loading/selectors'
import { setCurrentModal } from '@/core/modals/actions'
import { getCurrentModal } from '@/core/modals/selectors'
import { logUserOut } from '@/core/signIn/actions'
import { stateRestored } from '@/core/storedState/actions'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { network } from '@test/phoneServices'
import { aMedication } from '@test/scheduleRecords'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { addMedication } from '../carePlan/actions'
import { getAllMedicationsRequest } from '../carePlan/requests'
import type { MedicationRecord } from '../carePlan/types'
import { checkTimezone, setCurrentTimezone } from './actions'
import {
  getAccountTimezone,
  getCurrentTimezone,
  getIsSettledHere,
  getNewSuggestedTimezone,
} from './selectors'
import type { TimezoneState } from './types'

const PHONE = 'America/New_York'
const HOME = 'Europe/London'

beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] }))
afterEach(() => jest.useRealTimers())

type Situation = Partial<TimezoneState> & {
  medications?: MedicationRecord[]
  cancerTypes?: string[]
}

/** A patient with a medication, whose phone has left home. */
function travelling(
  {
    medications = [aMedication({ timezone: HOME })],
    cancerTypes = ['Breast'],
    ...timezone
  }: Situation = {},
  answers: Record<string, Answer | Promise<Answer>> = {},
) {
  const usual: typeof answers = { 'current/medications': { body: medications }, ...answers }
  const calls = fakeHttp(({ method, path }) => {
    const name = path.replace('api/v1/', '')
    return usual[`${method} ${name}`] ?? usual[name] ?? { body: { email: ANN } }
  })
  const store = createSignedInStore()
  store.dispatch(
    stateRestored({
      myCare: { medications },
      completeProfile: { cancerTypes },
      timezone: { currentTimezone: HOME, ...timezone },
    }),
  )
  // The question closes itself once it is settled.
  const offeredZone = () =>
    getCurrentModal(store.getState()) === 'TIMEZONE_MODAL' &&
    !getIsSettledHere(store.getState()) &&
    getNewSuggestedTimezone(store.getState())
  return { store, calls, offeredZone }
}

describe.each([
  ['away from home', {}, PHONE, PHONE],
  ['at home', { currentTimezone: PHONE }, false, false],
  ['without medications', { medications: [] }, false, false],
  ['after choosing a zone', { manualUpdate: true }, false, false],
  ['whose account is not known yet', { currentTimezone: null }, false, false],
  ["not following the phone's zone", { useSystemTimezone: false }, false, PHONE],
])('a patient %s', (_, situation, onReturn, withMedications) => {
  test(`is offered on returning to the app: ${onReturn}`, async () => {
    const { store, offeredZone } = travelling(situation)
    store.dispatch(checkTimezone())
    await jest.advanceTimersByTimeAsync(899)
    expect(offeredZone()).toBe(false)
    await jest.advanceTimersByTimeAsync(1)
    expect(offeredZone()).toBe(onReturn)
  })

  test(`is offered when the medications arrive: ${withMedications}`, async () => {
    const { store, offeredZone } = travelling(situation)
    store.dispatch(getAllMedicationsRequest())
    await settled()
    expect(offeredZone()).toBe(withMedications)
  })
})

test('a patient whose account names no home is offered the zone of the phone', async () => {
  const { store, offeredZone } = travelling({ currentTimezone: null })
  store.dispatch(getUserProjectsRequest())
  await settled()
  store.dispatch(getAllMedicationsRequest())
  await settled()
  expect(offeredZone()).toBe(PHONE)
})

test.each([
  ['signed out', logUserOut()],
  ['answered already', setCurrentTimezone(PHONE)],
])('the waiting offer is dropped when the patient has %s', async (_, meanwhile) => {
  const { store, offeredZone } = travelling()
  store.dispatch(checkTimezone())
  store.dispatch(meanwhile)
  await jest.advanceTimersByTimeAsync(900)
  expect(offeredZone()).toBe(false)
})

test('without a connection the offer waits for the next return', async () => {
  const { store, offeredZone } = travelling()
  for (const isConnected of [false, true]) {
    Object.assign(network, { isConnected })
    store.dispatch(checkTimezone())
    await jest.advanceTimersByTimeAsync(900)
    expect(offeredZone()).toBe(isConnected && PHONE)
  }
})

test("without a diagnosis the phone's zone becomes home unasked", async () => {
  const { store, offeredZone } = travelling({ cancerTypes: [] })
  store.dispatch(checkTimezone())
  await jest.advanceTimersByTimeAsync(900)
  expect([getCurrentTimezone(store.getState()), offeredZone()]).toEqual([PHONE, false])
})

test.each([
  ['shows that there are none', {}, { body: [] }, PHONE, [PHONE]],
  ['fails', {}, { status: 500 }, PHONE, []],
  ['is no list', {}, { body: {} }, PHONE, []],
  [
    'shows that there are none, in a zone that was chosen',
    { manualUpdate: true },
    { body: [] },
    HOME,
    [],
  ],
])(
  'when the list of medications %s, the first one is due at the time that was typed, unasked',
  async (_, situation, list, timezone, accountZones) => {
    const { store, calls, offeredZone } = travelling(
      { medications: [], ...situation },
      { 'current/medications': list },
    )
    store.dispatch(getAllMedicationsRequest())
    await settled()
    store.dispatch(addMedication())
    await settled()
    const sent = calls.filter(({ method }) => method === 'PATCH' || method === 'POST')
    expect(sent).toMatchObject([
      ...accountZones.map((zone) => ({ path: 'api/v1/current', body: { timezone: zone } })),
      { path: 'api/v1/medications', body: { timezone } },
    ])
    expect(offeredZone()).toBe(false)
    expect(getCurrentModal(store.getState())).toBeNull()
  },
)

test.each([
  [HOME, HOME],
  [null, PHONE],
])('with the home zone %s a medication is added in %s', async (currentTimezone, timezone) => {
  const { store, calls } = travelling({ currentTimezone })
  store.dispatch(addMedication())
  await settled()
  expect(calls[0].body).toMatchObject({ timezone })
})

test.each([
  [{ marketingConsent: true }, []],
  [{ timezone: PHONE, silent: true }, ['api/v1/current/schedule']],
])('after the change %j nothing is confirmed, and %j fetched', async (change, fetched) => {
  const { store, calls } = travelling()
  store.dispatch(patchUserDataRequest(change))
  await settled()
  expect(calls.slice(1).map(({ path }) => path.split('?')[0])).toEqual(fetched)
  expect(getCurrentModal(store.getState())).toBeNull()
})

const unmoved = aMedication({ timezone: HOME })
const moved = aMedication({ timezone: PHONE })

test.each([
  ['the adjustment has failed', true, { status: 400 }, unmoved, 'TIMEZONE_MODAL', PHONE],
  [
    'only the answer to the adjustment is lost',
    true,
    { status: 504 },
    moved,
    'TIMEZONE_CHANGE_CONFIRMATION_MODAL',
    false,
  ],
  ['the schedule is adjusted', true, {}, moved, 'TIMEZONE_CHANGE_CONFIRMATION_MODAL', false],
  ['the schedule is kept', false, {}, unmoved, 'TIMEZONE_CHANGE_CONFIRMATION_MODAL', false],
])(
  'after a move in which %s the app says so, and the next start offers what is still to be done',
  async (_, keepTimezone, adjustment, medication, modal, offered) => {
    const answers = { 'current/update-schedule': adjustment }
    const situation = {
      currentTimezone: PHONE,
      isAdjustmentOwed: true,
      medications: [medication],
    }
    const { store } = travelling(situation, answers)
    store.dispatch(patchUserDataRequest({ timezone: PHONE, keepTimezone }))
    await settled()
    await settled()
    expect(getCurrentModal(store.getState())).toBe(modal)

    const { isAdjustmentOwed } = store.getState().timezone
    const next = travelling({ currentTimezone: PHONE, isAdjustmentOwed })
    next.store.dispatch(checkTimezone())
    await jest.advanceTimersByTimeAsync(900)
    expect(next.offeredZone()).toBe(offered)
  },
)

test('whether an adjustment was made is not guessed, but looked up without a spinner, and again on the next return', async () => {
  const look = lateAnswer<Answer>()
  const { store } = travelling(
    { currentTimezone: PHONE },
    { 'current/update-schedule': { status: 504 }, 'current/medications': look.answer },
  )
  store.dispatch(patchUserDataRequest({ timezone: PHONE, keepTimezone: true }))
  await settled()
  expect(getActiveRequests(store.getState())).toEqual([])
  look.give({ status: 504 })
  await settled()
  const { error, timezone } = store.getState()
  expect(error.message).toBe(GENERAL_IN_DOUBT_MESSAGE)
  expect(getCurrentModal(store.getState())).toBeNull()

  const next = travelling({ ...timezone, medications: [moved] })
  next.store.dispatch(checkTimezone())
  await jest.advanceTimersByTimeAsync(900)
  expect(next.offeredZone()).toBe(false)
})

const accountIn = (timezone: string): Answer => ({ body: { email: ANN, timezone } })

test.each<[string, string, Answer | Promise<Answer>, boolean, string | false]>([
  [
    'that was made without an answer is offered again at once',
    PHONE,
    { status: 504 },
    false,
    PHONE,
  ],
  ['during which the app ended is offered again', PHONE, lateAnswer<Answer>().answer, true, PHONE],
  ['that was refused abroad is forgotten at home', HOME, { status: 400 }, false, false],
])('a move %s, if the doses were to follow', async (_, timezone, moved, isRestarted, offered) => {
  const answers = { 'GET current': accountIn(PHONE), 'PATCH current': moved }
  const before = travelling({ currentTimezone: timezone }, answers)
  before.store.dispatch(patchUserDataRequest({ timezone, keepTimezone: true }))
  await settled()

  const { isAdjustmentOwed } = before.store.getState().timezone
  const stored = { currentTimezone: timezone, isAdjustmentOwed }
  const { store, offeredZone } = isRestarted ? travelling(stored, answers) : before
  if (isRestarted) store.dispatch(getAllMedicationsRequest())
  await settled()
  expect(offeredZone()).toBe(offered)
})

test.each([
  ['moved away from here', PHONE, HOME, PHONE],
  ['come here, as was asked here too', HOME, PHONE, false],
])('when another phone has %s, so has the schedule', async (_, before, after, offered) => {
  const answers = { current: accountIn(after) }
  const { store, calls, offeredZone } = travelling({ currentTimezone: before }, answers)
  if (before !== PHONE) store.dispatch(setCurrentModal('TIMEZONE_MODAL'))
  store.dispatch(getUserProjectsRequest())
  await settled()
  await settled()
  expect(getCurrentTimezone(store.getState())).toBe(after)
  expect(offeredZone()).toBe(offered)
  expect(calls.map(({ path }) => path.split('?')[0])).toContain('api/v1/current/schedule')
})

describe.each([getUserDetailsRequest(), getUserProjectsRequest()])(
  'what $type tells of the time before a move made here',
  (request) => {
    test.each(['before', 'after'])('does not undo it %s its end', async (order) => {
      const [read, moved] = [lateAnswer<Answer>(), lateAnswer<Answer>()]
      const { store } = travelling(
        {},
        { 'GET current': read.answer, 'PATCH current': moved.answer },
      )
      store.dispatch(request)
      store.dispatch(setCurrentTimezone(PHONE))
      store.dispatch(patchUserDataRequest({ timezone: PHONE }))
      await settled()
      const answers = [() => read.give(accountIn(HOME)), () => moved.give(accountIn(PHONE))]
      for (const answer of order === 'before' ? answers : answers.reverse()) {
        answer()
        await settled()
        expect(getCurrentTimezone(store.getState())).toBe(PHONE)
      }
      expect(getAccountTimezone(store.getState())).toBe(PHONE)
    })
  },
)

test('a move that the account has refused is asked for again once the account is read', async () => {
  const { store, offeredZone } = travelling(
    { currentTimezone: PHONE },
    { 'GET current': accountIn(HOME), 'PATCH current': { status: 400 } },
  )
  store.dispatch(patchUserDataRequest({ timezone: PHONE }))
  await settled()
  store.dispatch(getUserProjectsRequest())
  await settled()
  await settled()
  expect(offeredZone()).toBe(PHONE)
})
