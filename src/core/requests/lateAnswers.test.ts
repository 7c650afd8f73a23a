import { signinRequest } from '@/accounts/authentication/requests'
import {
  getUserAccessTokenRequest,
  getUserDetailsRequest,
  getUserProjectsRequest,
} from '@/accounts/user/requests'
import { secureStore } from '@/platform/secureStore'
import { getAllAppointmentsRequest, getAllMedicationsRequest } from '@/schedule/carePlan/requests'
import { submitFeedbackRequest } from '@/settings/feedback/requests'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { forgetEverything } from '@test/phoneServices'
import { aMedication, anAppointment } from '@test/scheduleRecords'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { createSignedOutStore } from '@test/signedOutStore'
import { checkHealthRequest } from '../downtime/requests'
import { logUserOut } from '../signIn/actions'
import { toInstant } from '../time/instants'
import { getLatestVersionRequest } from '../version/requests'
import type { RequestAction } from './types'

const signIn = (email: string) => signinRequest({ email, password: 'secret' })
const signedIn = (userId: number): Answer => ({ body: { userId, accessToken: `of-${userId}` } })
const revoked = {
  status: 401,
  body: { msg: 'Token has been revoked', expiredTokenType: 'refresh' },
}

/** The first request among the actions is answered only when the test says so. */
async function overtake(actions: RequestAction[], others: Answer, store = createSignedInStore()) {
  const late = lateAnswer<Answer>()
  const calls = fakeHttp(() => (calls.length === 1 ? late.answer : others))
  for (const action of actions) {
    store.dispatch(action)
    await settled()
  }
  async function answerFirst(answer: Answer) {
    late.give(answer)
    await settled()
    return store.getState()
  }
  return { store, answerFirst }
}

beforeEach(forgetEverything)

test('a late sign-in does not throw out who signed in meanwhile', async () => {
  const actions = [signIn(ANN), signIn('bob@example.org')]
  const { answerFirst } = await overtake(actions, signedIn(2), createSignedOutStore())
  const { user, loading } = await answerFirst(signedIn(1))
  expect(user).toMatchObject({ id: 2, email: 'bob@example.org' })
  expect(loading.activeRequests).toEqual([])
})

test.each([getUserAccessTokenRequest(), getLatestVersionRequest()])(
  'an old session’s refusal of $type does not end the same user’s new one',
  async (request) => {
    const { answerFirst } = await overtake([request, signIn(ANN)], signedIn(1))
    expect((await answerFirst(revoked)).user.isAuthenticated).toBe(true)
  },
)

test('a sign-out while a refused token is looked up renews nothing for the next user', async () => {
  const refusal = { status: 401, body: { ...revoked.body, expiredTokenType: 'access' } }
  const onEnd = jest.fn()
  const request = submitFeedbackRequest({ feedbackValue: 'Thank you', onEnd })
  const { store, answerFirst } = await overtake([request], {})
  const { getKey } = secureStore
  jest.spyOn(secureStore, 'getKey').mockImplementationOnce(async (...name) => {
    const token = await getKey(...name)
    store.dispatch(logUserOut())
    return token
  })
  const { modals } = await answerFirst(refusal)
  expect(modals.modalsList).toEqual([])
  expect(onEnd).toHaveBeenCalledWith(false)
})

test.each([
  [checkHealthRequest(), { ok: false }, { downTime: { isDown: true } }],
  [getLatestVersionRequest(), { minimum: '99.0' }, { version: { minimum: '99.0' } }],
])('$type counts after a sign-out too', async (request, body, expected) => {
  const { answerFirst } = await overtake([request, logUserOut()], {})
  expect(await answerFirst({ body })).toMatchObject(expected)
})

test('the spinner stays for the request that the user waits for, whatever else ends meanwhile', async () => {
  const inBackground = getUserDetailsRequest({ isWaitedFor: false })
  const actions = [getUserDetailsRequest(), inBackground, getUserProjectsRequest()]
  const { store, answerFirst } = await overtake(actions, { status: 400 })
  expect(store.getState().loading.activeRequests).toHaveLength(1)
  expect((await answerFirst({ text: '' })).loading.activeRequests).toEqual([])
})

test.each([
  ['succeeds', [], {}, true],
  ['fails', [], { status: 400 }, false],
  ['is confirmed without a word', [], { text: '' }, true],
  ['is answered after a sign-out', [logUserOut()], {}, false],
])('the sender of a request that %s hears of its end once', async (_, since, answer, isSent) => {
  const onEnd = jest.fn()
  const send = (fields = {}) => submitFeedbackRequest({ feedbackValue: 'Thank you', ...fields })
  const { answerFirst } = await overtake([send({ onEnd }), send(), ...since], {})
  expect(onEnd).not.toHaveBeenCalled()
  await answerFirst(answer)
  expect(onEnd.mock.calls).toEqual([[isSent]])
})

const days = { startDate: toInstant(0), endDate: toInstant(1) }
test.each([
  ['medications', () => getAllMedicationsRequest(), aMedication()],
  ['appointments', () => getAllAppointmentsRequest(days), anAppointment('a', '2026-06-17')],
] as const)(
  '%s read before a change do not replace those read after it',
  async (list, read, one) => {
    const { store, answerFirst } = await overtake([read(), read()], { body: [one] })
    expect(store.getState().myCare[list]).toEqual([one])
    expect((await answerFirst({ body: [] })).myCare[list]).toEqual([one])
  },
)
