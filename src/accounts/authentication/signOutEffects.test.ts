/*
 * Checks what a sign-out sends to the backend and what it leaves on the phone, also when it is
 * repeated, offline, answered late or refused by the secure store. The fakes in `phoneServices`
 * are shared by the tests, so `forgetEverything` must run before each one. `lateAnswer` holds a
 * response back until `give` is called, which lets a test look at the state in between.
 */
import { logUserOut } from '@/core/signIn/actions'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { forgetEverything, network, secrets, secureStore } from '@test/phoneServices'
import { settled } from '@test/settled'
import { ANN, createSignedInStore, storedAccessToken, storeTokens } from '@test/signedInStore'
import { setCompleteProfileData } from '../profile/actions'
import { getKeyName } from '../tokens/keyName'
import { retrievedRefreshToken } from '../user/actions'
import { getUserAccessTokenRequest } from '../user/requests'
import { signinRequest } from './requests'

const isSignOut = ({ path }: { path: string }) => path === 'api/v1/auth/logout'

beforeEach(forgetEverything)

test('several sign-outs at once are one, and leave nothing of the user but the way back', async () => {
  const calls = fakeHttp(() => ({ body: { ok: true } }))
  const store = createSignedInStore()
  store.dispatch(setCompleteProfileData({ cancerTypes: [{ cancerType: 'BREAST' }] }))
  // Dispatched without waiting, so the second and third arrive while the first may still be
  // running.
  for (let time = 0; time < 3; time += 1) store.dispatch(logUserOut())
  await settled()

  // One call in total, and it still carries the token that was being deleted.
  expect(calls.filter(isSignOut).map(({ token }) => token)).toEqual(['access-1'])
  expect(store.getState().user).toMatchObject({ isAuthenticated: false, email: '' })
  expect(store.getState().completeProfile.cancerTypes).toEqual([])
  // The refresh token stays on purpose: it is the way back in for the same user.
  expect([...secrets]).toEqual([[getKeyName(ANN, 'refresh'), 'refresh-1']])
})

test('a sign-out without a connection deletes the access token too', async () => {
  const store = createSignedInStore()
  // Cut after the store is set up, so the session exists and just the sign-out meets a dead
  // network.
  network.isConnected = false
  store.dispatch(logUserOut())
  await settled()
  expect(storedAccessToken(ANN)).toBeUndefined()
})

test('the access token is gone before the backend has answered the sign-out', async () => {
  const late = lateAnswer<Answer>()
  fakeHttp(() => late.answer)
  createSignedInStore().dispatch(logUserOut())
  await settled()
  expect(storedAccessToken(ANN)).toBeUndefined()
  // Given after the check, so the deletion can't have waited for it; it also lets the pending
  // request end.
  late.give({})
})

test('a late answer to a sign-out spares the token of a new sign-in', async () => {
  const late = lateAnswer<Answer>()
  // Holds back the sign-out alone; the sign-in that follows is answered at once with access-2.
  fakeHttp((call) =>
    isSignOut(call) ? late.answer : { body: { userId: 1, accessToken: 'access-2' } },
  )
  const store = createSignedInStore()
  store.dispatch(logUserOut())
  await settled()
  store.dispatch(signinRequest({ email: ANN, password: 'secret' }))
  await settled()
  // The old sign-out ends after access-2 was stored under the same email, and must not delete it.
  late.give({ body: { ok: true } })
  await settled()
  expect(storedAccessToken(ANN)).toBe('access-2')
})

test('a secure store that refuses to delete stops no later sign-in', async () => {
  fakeHttp(() => ({ body: { userId: 1, accessToken: 'access-2' } }))
  // Rejects a single call, so the second sign-out below can really delete.
  jest.spyOn(secureStore, 'resetKey').mockRejectedValueOnce(new Error('locked'))
  const store = createSignedInStore()
  store.dispatch(logUserOut())
  await settled()
  store.dispatch(signinRequest({ email: ANN, password: 'secret' }))
  await settled()
  expect(storedAccessToken(ANN)).toBe('access-2')
  store.dispatch(logUserOut())
  await settled()
  expect(storedAccessToken(ANN)).toBeUndefined()
})

test('a renewal that waited for the finger ends with the session', async () => {
  const calls = fakeHttp(() => ({ body: { userId: 2, accessToken: 'of-bob' } }))
  const store = createSignedInStore()
  // Without a stored refresh token the renewal can't go on by itself and waits for
  // `retrievedRefreshToken`.
  secrets.delete(getKeyName(ANN, 'refresh'))
  store.dispatch(getUserAccessTokenRequest())
  await settled()
  store.dispatch(logUserOut())
  await settled()
  storeTokens('bob@example.org', 'of-bob', 'refresh-of-bob')
  // Would have resumed the waiting renewal, had the sign-out not ended it; Bob's token must not be
  // spent on Ann's request.
  store.dispatch(retrievedRefreshToken('refresh-of-bob'))
  await settled()
  expect(calls.filter(({ path }) => path === 'api/v1/auth/refresh')).toEqual([])
})
