import { sendOtpCodeViaEmailOnSignInRequest } from '@/accounts/authentication/codeRequests'
import { signinRequest } from '@/accounts/authentication/requests'
import {
  getUserAccessTokenRequest,
  getUserDetailsRequest,
  getUserProjectsRequest,
} from '@/accounts/user/requests'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer, Call } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { ANN, createSignedInStore, storedAccessToken } from '@test/signedInStore'
import { createSignedOutStore } from '@test/signedOutStore'
import { logUserOut } from '../signIn/actions'
import { stateRestored } from '../storedState/actions'

const refused = (msg: string, expiredTokenType = 'access'): Answer => ({
  status: 401,
  body: { msg, expiredTokenType },
})
const ann = {
  email: ANN,
  firstName: 'Ann',
  userRole: 'PATIENT',
  weightUnit: 'stones',
  temperatureUnit: 'celsius',
}
const renewed: Answer = { body: { accessToken: 'access-2', refreshToken: 'refresh-2' } }
const isRefresh = ({ path }: Call) => path === 'api/v1/auth/refresh'
const callsOf = (calls: Call[], path: string) => calls.filter((call) => call.path === path)

beforeEach(forgetEverything)

test('several requests with an expired token lead to one refresh, and each is sent once more', async () => {
  const calls = fakeHttp((call) => {
    if (isRefresh(call)) return renewed
    return call.token === 'access-2' ? { body: ann } : refused('Token has expired')
  })
  const store = createSignedInStore()
  store.dispatch(getUserDetailsRequest())
  store.dispatch(getUserProjectsRequest())
  await settled()

  expect(calls.filter(isRefresh).map(({ token }) => token)).toEqual(['refresh-1'])
  expect(callsOf(calls, 'api/v1/current').map(({ token }) => token)).toEqual([
    'access-1',
    'access-1',
    'access-2',
    'access-2',
  ])
  expect(store.getState().user.firstName).toBe('Ann')
  expect(storedAccessToken(ANN)).toBe('access-2')
})

test('a refusal that arrives after the refresh does not start another', async () => {
  const late = lateAnswer<Answer>()
  const calls = fakeHttp((call) => {
    if (isRefresh(call)) return renewed
    if (call.token === 'access-2') return { body: ann }
    const isSecond = callsOf(calls, 'api/v1/current').length === 2
    return isSecond ? late.answer : refused('Token has expired')
  })
  const store = createSignedInStore()
  store.dispatch(getUserDetailsRequest())
  store.dispatch(getUserProjectsRequest())
  await settled()
  late.give(refused('Token has expired'))
  await settled()

  expect(calls.filter(isRefresh)).toHaveLength(1)
  expect(callsOf(calls, 'api/v1/current')).toHaveLength(4)
})

test('a backend that refuses every fresh token gets no endless row of requests', async () => {
  const calls = fakeHttp((call) => (isRefresh(call) ? renewed : refused('Token has expired')))
  const store = createSignedInStore()
  store.dispatch(getUserDetailsRequest())
  await settled()

  expect(calls.map(({ path }) => path)).toEqual([
    'api/v1/current',
    'api/v1/auth/refresh',
    'api/v1/current',
  ])
})

test('a refused refresh token asks for the password, and a new sign-in sends the request again', async () => {
  const calls = fakeHttp((call) => {
    if (isRefresh(call)) return refused('Token has expired', 'refresh')
    if (call.path === 'api/v2/auth/login') return renewed
    return call.token === 'access-2' ? { body: ann } : refused('Token has expired')
  })
  const store = createSignedInStore()
  store.dispatch(getUserDetailsRequest())
  await settled()
  expect(store.getState().modals.modalsList).toEqual(['SESSION_EXPIRATION_MODAL'])

  store.dispatch(signinRequest({ email: ANN, password: 'secret' }))
  await settled()
  expect(store.getState().modals.modalsList).toEqual([])
  expect(store.getState().user.firstName).toBe('Ann')
  expect(callsOf(calls, 'api/v1/current')).toHaveLength(2)
})

test('a refresh that fails otherwise ends every wait, and the user hears of the session', async () => {
  const calls = fakeHttp((call) => refused(isRefresh(call) ? 'Try later' : 'Token has expired'))
  const store = createSignedInStore()
  store.dispatch(getUserDetailsRequest())
  store.dispatch(getUserProjectsRequest())
  await settled()

  expect(calls).toHaveLength(3)
  expect(store.getState().error).toMatchObject({
    failedActionType: 'GET_USER_ACCESS_TOKEN_FAILED',
    message: 'app.general.errors.GENERAL_SESSION_EXPIRATION_MESSAGE',
  })
  expect(store.getState().modals.modalsList).toEqual([])
})

test('a failed check that the user started leaves the session as it is', async () => {
  fakeHttp(() => refused('Signature verification failed'))
  const store = createSignedInStore()
  store.dispatch(getUserAccessTokenRequest({ manualBiometryCheck: true }))
  await settled()

  expect(store.getState().user.isAuthenticated).toBe(true)
  expect(store.getState().modals.modalsList).toEqual([])
  expect(store.getState().error.message).toBe(
    'app.general.errors.GENERAL_BIOMETRIC_UNLOCK_FAILED_MESSAGE',
  )
})

test('a one-time code that the backend has no session for starts the sign-in anew', async () => {
  fakeHttp(() => refused('Signature verification failed'))
  const store = createSignedOutStore()
  store.dispatch(stateRestored({ user: { email: ANN, id: 1 } }))
  store.dispatch(sendOtpCodeViaEmailOnSignInRequest({ email: ANN }))
  await settled()

  expect(store.getState().user.email).toBe('')
  expect(store.getState().error.failedActionType).toBe('SEND_OTP_CODE_VIA_EMAIL_ON_SIGN_IN_FAILED')
})

test('an answer for a user who has signed out does not reach the next one', async () => {
  const late = lateAnswer<Answer>()
  fakeHttp((call) => (call.path === 'api/v1/current' ? late.answer : {}))
  const store = createSignedInStore()
  store.dispatch(getUserDetailsRequest())
  await settled()
  store.dispatch(logUserOut())
  await settled()
  late.give({ body: ann })
  await settled()

  expect(store.getState().user.firstName).toBe('')
})

test('a 503 shows the downtime and signs out once, also when the sign-out gets one too', async () => {
  const calls = fakeHttp(() => ({
    status: 503,
    body: { maintenanceUntil: '2026-03-03T14:30:00Z' },
  }))
  const store = createSignedInStore()
  store.dispatch(getUserDetailsRequest())
  await settled()

  expect(store.getState().downTime.isDown).toBe(true)
  expect(store.getState().user.isAuthenticated).toBe(false)
  expect(callsOf(calls, 'api/v1/auth/logout')).toHaveLength(1)
  expect(storedAccessToken(ANN)).toBeUndefined()
})
