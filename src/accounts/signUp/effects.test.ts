import { fakeHttp } from '@test/fakeHttp'
import type { Answer, Call } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { storedAccessToken } from '@test/signedInStore'
import { createSignedOutStore } from '@test/signedOutStore'
import { listenToEvents } from '@test/toldEvents'
import {
  verifyOtpCodeOnSignInRequest,
  verifyOtpCodeOnSignupRequest,
} from '../authentication/codeRequests'
import { signinRequest } from '../authentication/requests'
import { getIsFirstRun } from '../onboarding/selectors'
import { submitUserSelectedRole } from '../user/actions'
import { signupRequest } from './requests'

const ANN = 'Ann.Lee@Example.org'

const account = {
  userEmail: ANN,
  password: 'Secret-1!',
  confirmPassword: 'Secret-1!',
  firstName: 'Ann',
  lastName: 'Lee',
  isPrivacyPolicyConfirmed: true,
  isEULAConfirmed: true,
  isEmailSubscriptionConfirmed: false,
  territory: 'US',
  timezone: 'America/Chicago',
} as const

/** A backend that writes addresses in small letters. */
function createBackend() {
  let record: object = { email: ANN.toLowerCase(), firstName: 'Ann', territory: { code: 'US' } }
  return ({ method, path, body }: Call): Answer => {
    if (path === 'api/v2/auth/register') return { body: { userId: 7, accessToken: 'new-account' } }
    if (path.endsWith('verify_otp')) return { body: { accessToken: 'confirmed' } }
    if (path === 'api/v2/auth/login') return { body: { userId: 8, accessToken: 'of-bob' } }
    if (method === 'PATCH') record = { ...record, ...(body as object) }
    return { body: record }
  }
}

beforeEach(forgetEverything)

test('a new carer of the US is known by name, role and units once the phone is confirmed', async () => {
  const calls = fakeHttp(createBackend())
  const store = createSignedOutStore()
  store.dispatch(submitUserSelectedRole('CARER'))
  store.dispatch(signupRequest(account))
  await settled()
  store.dispatch(verifyOtpCodeOnSignupRequest({ OTPCode: '1234', phoneNumber: '+13125550123' }))
  await settled()

  const { user } = store.getState()
  expect(user).toMatchObject({
    isAuthenticated: true,
    firstName: 'Ann',
    role: 'CARER',
    weightUnit: 'pounds',
    temperatureUnit: 'fahrenheit',
  })
  // The address was typed in other letter cases than the backend writes it.
  expect(storedAccessToken(user.email)).toBe('confirmed')
  expect(calls.filter(({ token }) => token === 'null')).toHaveLength(1)
})

test('units that could not be saved at the sign-up are saved once the phone is confirmed', async () => {
  const backend = createBackend()
  const calls = fakeHttp((call) =>
    call.token === 'new-account' && call.method === 'PATCH' ? { status: 500 } : backend(call),
  )
  const store = await signUpAsCarer()
  expect(calls.filter(({ method }) => method === 'PATCH')).toHaveLength(2)
  store.dispatch(verifyOtpCodeOnSignupRequest(code))
  await settled()
  expect(store.getState().user).toMatchObject({
    weightUnit: 'pounds',
    temperatureUnit: 'fahrenheit',
    areUnitsUncertain: false,
  })
})

test('whoever signs in after an abandoned sign-up finds nothing of it', async () => {
  fakeHttp(createBackend())
  const store = createSignedOutStore()
  store.dispatch(submitUserSelectedRole('CARER'))
  store.dispatch(signupRequest(account))
  await settled()
  store.dispatch(signinRequest({ email: 'bob@example.org', password: 'secret' }))
  await settled()

  expect(store.getState().user).toMatchObject({ id: 8, firstName: '', role: '', phoneNumber: '' })
})

async function signUpAsCarer() {
  const store = createSignedOutStore()
  store.dispatch(submitUserSelectedRole('CARER'))
  store.dispatch(signupRequest(account))
  await settled()
  return store
}

const code = { OTPCode: '1234', phoneNumber: '+13125550123' }
const rolesSent = (calls: Call[]) =>
  calls.filter(({ body }) => JSON.stringify(body ?? {}).includes('userRole'))

test('the role is sent only when the time zone has been saved', async () => {
  const backend = createBackend()
  const late = lateAnswer()
  const calls = fakeHttp(async (call) => {
    const isZone = call.method === 'PATCH' && 'timezone' in (call.body as object)
    if (isZone) await late.answer
    return backend(call)
  })
  const store = await signUpAsCarer()
  store.dispatch(verifyOtpCodeOnSignupRequest(code))
  await settled()
  expect(rolesSent(calls)).toEqual([])

  late.give()
  await settled()
  expect(rolesSent(calls)).toHaveLength(1)
  expect(store.getState().user.role).toBe('CARER')
})

test('a sign-in sends no role that an abandoned sign-up left', async () => {
  const calls = fakeHttp(createBackend())
  const store = await signUpAsCarer()
  store.dispatch(signinRequest({ email: ANN, password: account.password }))
  await settled()
  store.dispatch(verifyOtpCodeOnSignInRequest(code))
  await settled()
  expect(store.getState().user.isAuthenticated).toBe(true)
  expect(rolesSent(calls)).toEqual([])
})

test('a new account dates from its sign-up, and its phone needs no greeting any more', async () => {
  fakeHttp(createBackend())
  const before = Date.now()
  const store = await signUpAsCarer()
  expect(Date.parse(store.getState().user.dateCreated ?? '')).toBeGreaterThanOrEqual(before)
  store.dispatch(verifyOtpCodeOnSignupRequest(code))
  await settled()
  expect(getIsFirstRun(store.getState())).toBe(false)
})

test.each([
  [true, 'marketingTickBoxAccepted'],
  [false, 'marketingTickBoxDeclined'],
])('each consent is reported as it was given (e-mails: %s)', async (isWanted, marketing) => {
  fakeHttp(createBackend())
  const events = listenToEvents()
  createSignedOutStore().dispatch(
    signupRequest({ ...account, isEmailSubscriptionConfirmed: isWanted }),
  )
  await settled()
  expect(events.map(([name]) => name)).toEqual([
    'privacyPolicyAccepted',
    'EULAAccepted',
    marketing,
    'signedUpSuccessfully',
  ])
})
