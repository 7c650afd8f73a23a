/*
 * Runs the sign-in and password requests through a store against a fake backend, and checks which
 * access token each later call carries. Every step is dispatched and then awaited with `settled`,
 * because the next one depends on the tokens the last one stored.
 */
import { fakeHttp } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { createSignedOutStore } from '@test/signedOutStore'
import {
  resetPasswordRequest,
  setNewPasswordRequest,
  setUpdatePasswordRequest,
} from '../passwordReset/requests'
import { getUserDetailsRequest, getUserProjectsRequest } from '../user/requests'
import { sendOtpCodeOnSignInRequest, verifyOtpCodeOnSignInRequest } from './codeRequests'
import { signinRequest } from './requests'

beforeEach(forgetEverything)

test.each([
  ['Ann@Example.org', 'ann@example.org'],
  ['ann@example.org', 'Ann@Example.org'],
])('who signs in as %s is let in by a backend that writes %s', async (typed, written) => {
  // The backend's spelling of the email differs from the typed one in case, so tokens stored under
  // one spelling must still be found under the other.
  const calls = fakeHttp(({ path }) => {
    if (path === 'api/v2/auth/login') {
      return { body: { userId: 1, accessToken: 'access-1', user: { email: written } } }
    }
    // Verifying the code replaces the token: access-1 serves up to here, access-2 afterwards.
    if (path.endsWith('verify_otp')) return { body: { accessToken: 'access-2' } }
    return { body: { email: written, userRole: 'CARER' } }
  })
  const store = createSignedOutStore()
  for (const step of [
    signinRequest({ email: typed, password: 'secret' }),
    sendOtpCodeOnSignInRequest({ phoneNumber: false }),
    verifyOtpCodeOnSignInRequest({ OTPCode: '1234', phoneNumber: false }),
    getUserProjectsRequest(),
  ]) {
    store.dispatch(step)
    await settled()
  }
  // Index 0 is the login, so index 1 is the first call that needs the stored token.
  expect(calls[1].token).toBe('access-1')
  // Skips the login, the sending of the code and its check; a missing token would show up as the
  // text 'null'.
  expect(calls.slice(3).map(({ token }) => token)).not.toContain('null')
  expect(store.getState().user.role).toBe('CARER')
})

test("a signed-in user who resets somebody else's password keeps the own session", async () => {
  const bob = 'bob@example.org'
  // The reset answers with Bob's id and token while Ann is signed in, and neither may replace
  // hers.
  const calls = fakeHttp(({ path }) => ({
    body: path.endsWith('reset') ? { userId: 2, accessToken: 'of-bob' } : { email: ANN },
  }))
  const store = createSignedInStore()
  store.dispatch(resetPasswordRequest({ email: bob }))
  await settled()
  const password = 'Secret-1!'
  store.dispatch(
    setNewPasswordRequest({ email: bob, resetCode: '1', password, confirmPassword: password }),
  )
  await settled()
  store.dispatch(getUserDetailsRequest())
  await settled()

  // Takes the latest call for the user's details, the one made after the reset.
  expect(calls.findLast(({ path }) => path === 'api/v1/current')?.token).toBe('access-1')
  expect(store.getState().user).toMatchObject({ id: 1, email: ANN, isAuthenticated: true })
})

test('a renewed password leaves the session its tokens when the answer brings none', async () => {
  // The answer to the new password holds no tokens, which must not be stored as empty ones.
  const calls = fakeHttp(({ path }) => ({ body: path.endsWith('password') ? { ok: true } : {} }))
  const store = createSignedInStore()
  const password = 'Secret-1!'
  store.dispatch(setUpdatePasswordRequest({ email: ANN, password, confirmPassword: password }))
  await settled()
  store.dispatch(getUserProjectsRequest())
  await settled()
  expect(calls.at(-1)?.token).toBe('access-1')
})
