/*
 * Checks that the stored refresh token and the user's biometric choice stay in step, while unlock
 * is toggled and while an expired session is renewed. The fake sensor's `outcome` decides how a
 * prompt ends, `secrets` holds what is stored and `guardedSecrets` which items need a finger. Most
 * tests start from `createEnrolledStore`, which turns unlock on and proves it before anything goes
 * wrong.
 */
import { fakeHttp } from '@test/fakeHttp'
import type { Answer, Call } from '@test/fakeHttp'
import { forgetEverything, guardedSecrets, secrets, secureStore, sensor } from '@test/phoneServices'
import { settled } from '@test/settled'
import { ANN, createSignedInStore, storedAccessToken } from '@test/signedInStore'
import { signinRequest } from '../authentication/requests'
import { getKeyName } from '../tokens/keyName'
import { retrievedRefreshToken } from '../user/actions'
import { getUserDetailsRequest } from '../user/requests'
import { toggleBiometricsForUser } from './actions'
import { getIsCurrentUserEnrolledWithBiometrics } from './selectors'

type Store = ReturnType<typeof createSignedInStore>

const refreshItem = getKeyName(ANN, 'refresh')
const isEnrolled = (store: Store) => getIsCurrentUserEnrolledWithBiometrics(store.getState())

/** What holds for Ann's refresh token: it must always agree with her choice. */
const protection = (store: Store) => ({
  isOn: isEnrolled(store),
  isGuarded: guardedSecrets.has(refreshItem),
  token: secrets.get(refreshItem),
})

/**
 * Returns the failure callback, so that a test can see which value was handed back.
 */
function toggle(store: Store, value: boolean) {
  const onFailCallback = jest.fn()
  store.dispatch(toggleBiometricsForUser({ email: ANN, value, onFailCallback }))
  return onFailCallback
}

async function createEnrolledStore() {
  const store = createSignedInStore()
  toggle(store, true)
  await settled()
  expect(protection(store)).toEqual({ isOn: true, isGuarded: true, token: 'refresh-1' })
  return store
}

/**
 * The next write deletes the item and still reports success, so nothing but reading back can
 * reveal the loss.
 */
const loseNextWrite = () =>
  jest.spyOn(secureStore, 'setKey').mockImplementationOnce(secureStore.resetKey)

beforeEach(() => {
  forgetEverything()
  // Set after `forgetEverything`, so that the reset can't undo it.
  sensor.isPresent = true
})

describe('turning biometric unlock on and off', () => {
  test('guards the token, and gives it free only to the finger', async () => {
    const store = await createEnrolledStore()
    // The guarded token can't be read without the finger, so turning unlock off fails before
    // anything is written.
    sensor.outcome = 'cancelled'
    const onFailure = toggle(store, false)
    await settled()
    // The callback gets `!value`: the attempt was false, so true still holds.
    expect(onFailure).toHaveBeenCalledWith(true)
    expect(protection(store)).toEqual({ isOn: true, isGuarded: true, token: 'refresh-1' })

    sensor.outcome = 'recognised'
    toggle(store, false)
    await settled()
    expect(protection(store)).toEqual({ isOn: false, isGuarded: false, token: 'refresh-1' })
  })

  // In each case the token read back doesn't match the one written, so the choice must not be
  // recorded.
  test.each([
    ['a cancelled prompt', () => (sensor.outcome = 'cancelled')],
    ['an unknown finger', () => (sensor.outcome = 'refused')],
    ['a write that failed in silence', loseNextWrite],
  ])('is not on after %s', async (_, goWrong) => {
    const store = createSignedInStore()
    goWrong()
    const onFailure = toggle(store, true)
    await settled()
    expect(onFailure).toHaveBeenCalledWith(false)
    expect(isEnrolled(store)).toBe(false)
  })

  test('is not off after a write that failed in silence', async () => {
    const store = await createEnrolledStore()
    loseNextWrite()
    const onFailure = toggle(store, false)
    await settled()
    // The token is lost here, yet the choice stays on, because the change was never confirmed.
    expect(onFailure).toHaveBeenCalledWith(true)
    expect(isEnrolled(store)).toBe(true)
  })

  test('ends with the last choice of a user who changes it quickly', async () => {
    const store = createSignedInStore()
    toggle(store, true)
    // Sent without waiting, so the toggles queue up; the last one, off, has to win both in the
    // store and in the secure storage.
    toggle(store, false)
    toggle(store, true)
    toggle(store, false)
    await settled()
    expect(protection(store)).toEqual({ isOn: false, isGuarded: false, token: 'refresh-1' })
  })
})

describe('a session renewed by finger', () => {
  // The order of the checks matters. A login is answered whatever token it carries; then 'null', a
  // missing token, fails even for a renewal. A renewal comes before the last check because it
  // carries a refresh token. So access-1 gets a 401, the renewal brings access-2, and the repeated
  // request gets Ann's details.
  const answerTo = ({ path, token }: Call): Answer => {
    const renewed = { body: { accessToken: 'access-2', refreshToken: 'refresh-2' } }
    if (path === 'api/v2/auth/login') return renewed
    if (token === 'null') return { status: 422, body: { msg: 'Not enough segments' } }
    if (path === 'api/v1/auth/refresh') return renewed
    if (token === 'access-2') return { body: { email: ANN, firstName: 'Ann' } }
    return { status: 401, body: { msg: 'Token has expired', expiredTokenType: 'access' } }
  }

  // The first name proves that the request which met the 401 was repeated, and refresh-2 that the
  // new token took over the old one's guard.
  const expectRenewal = (store: Store) => {
    expect(store.getState().user.firstName).toBe('Ann')
    expect(storedAccessToken(ANN)).toBe('access-2')
    expect(protection(store)).toEqual({ isOn: true, isGuarded: true, token: 'refresh-2' })
  }

  test('asks once, and keeps the new token guarded', async () => {
    fakeHttp(answerTo)
    const store = await createEnrolledStore()
    // Enrolling has already prompted when it read the token back, so the count starts afresh.
    sensor.prompts = 0
    store.dispatch(getUserDetailsRequest())
    await settled()
    expect(sensor.prompts).toBe(1)
    expectRenewal(store)
  })

  test('waits for a user who cancelled the prompt', async () => {
    const calls = fakeHttp(answerTo)
    const store = await createEnrolledStore()
    sensor.outcome = 'cancelled'
    store.dispatch(getUserDetailsRequest())
    await settled()
    expect(store.getState().modals.currentModal).toBe('RETRY_AUTHENTICATION_MODAL')
    // No renewal was sent: without the refresh token there is nothing to send.
    expect(calls.map(({ path }) => path)).toEqual(['api/v1/current'])

    // Stands for the user trying again and succeeding; the waiting renewal picks the token up.
    store.dispatch(retrievedRefreshToken('refresh-1'))
    await settled()
    expectRenewal(store)
  })

  // The first case loses the refresh token alone, the second the access token too, so the first
  // request fails with 422 instead of 401.
  test.each([
    ['the fingers known to the phone were changed', () => secrets.delete(refreshItem)],
    ['the phone was set up from a backup', () => secrets.clear()],
  ])('goes on with the password after %s', async (_, loseTokens) => {
    fakeHttp(answerTo)
    const store = await createEnrolledStore()
    loseTokens()
    store.dispatch(getUserDetailsRequest())
    await settled()
    // Null tells the waiting renewal that no token could be had, which leads to the password.
    store.dispatch(retrievedRefreshToken(null))
    await settled()
    expect(store.getState().modals.modalsList).toContain('SESSION_EXPIRATION_MODAL')

    // The choice survived the loss, so the token from this sign-in must be stored guarded again.
    store.dispatch(signinRequest({ email: ANN, password: 'secret' }))
    await settled()
    expectRenewal(store)
  })
})
