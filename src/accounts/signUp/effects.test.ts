import { fakeHttp } from '@test/fakeHttp'
import type { Answer, Call } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { storedAccessToken } from '@test/signedInStore'
import { createSignedOutStore } from '@test/signedOutStore'
import { verifyOtpCodeOnSignupRequest } from '../authentication/codeRequests'
import { signinRequest } from '../authentication/requests'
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
    if (path === 'api/v2/auth/phone_number/verify_otp')
      return { body: { accessToken: 'confirmed' } }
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
