import { logUserOut } from '@/core/signIn/actions'
import { stateRestored } from '@/core/storedState/actions'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { forgetEverything, guardedSecrets, secrets, secureStore, sensor } from '@test/phoneServices'
import { settled } from '@test/settled'
import { ANN, createSignedInStore, storedAccessToken } from '@test/signedInStore'
import { signinRequest } from '../authentication/requests'
import { enableBiometricsForUser } from '../biometrics/actions'
import { submitUserProfileRequest } from '../profile/requests'
import { TEMPORARY__processTokens } from '../user/actions'
import { getUserAccessTokenRequest, getUserDetailsRequest } from '../user/requests'
import { getKeyName } from './keyName'

beforeEach(forgetEverything)

describe('tokens that an earlier version kept in the stored state', () => {
  const legacy = { accessToken: 'old-access', refreshToken: 'old-refresh' }

  /** The start of the app, with what the start before it left behind. */
  async function start(store: ReturnType<typeof createSignedInStore>) {
    const onComplete = jest.fn()
    store.dispatch(TEMPORARY__processTokens({ onComplete }))
    await settled()
    expect(onComplete).toHaveBeenCalled()
    return store.getState().user
  }

  function createUpdatedStore() {
    const store = createSignedInStore()
    secrets.clear()
    store.dispatch(stateRestored({ user: { email: ANN, id: 1, isAuthenticated: true, ...legacy } }))
    return store
  }

  test('stay there until the secure store has taken them', async () => {
    const store = createUpdatedStore()
    jest.spyOn(secureStore, 'setKey').mockResolvedValueOnce().mockResolvedValueOnce()
    expect(await start(store)).toMatchObject(legacy)
    expect(await start(store)).toMatchObject({ accessToken: null, refreshToken: null })
    expect([...secrets.values()]).toEqual(['old-access', 'old-refresh'])
  })

  test('never replace those of a newer sign-in', async () => {
    fakeHttp(() => ({ body: { userId: 1, accessToken: 'access-2', refreshToken: 'refresh-2' } }))
    const store = createUpdatedStore()
    jest.spyOn(secureStore, 'setKey').mockResolvedValueOnce().mockResolvedValueOnce()
    await start(store)
    store.dispatch(signinRequest({ email: ANN, password: 'secret' }))
    await settled()
    await start(store)
    expect([...secrets.values()]).toEqual(['access-2', 'refresh-2'])
  })
})

test('a renewal that arrives after a change of user brings the next one no tokens', async () => {
  const late = lateAnswer<Answer>()
  fakeHttp(({ path }) => {
    if (path === 'api/v1/auth/refresh') return late.answer
    return { body: { userId: 2, accessToken: 'of-bob' } }
  })
  const store = createSignedInStore()
  store.dispatch(getUserAccessTokenRequest())
  await settled()
  store.dispatch(logUserOut())
  await settled()
  store.dispatch(signinRequest({ email: 'bob@example.org', password: 'secret' }))
  await settled()
  late.give({ body: { accessToken: 'of-ann', refreshToken: 'of-ann' } })
  await settled()
  expect(storedAccessToken('bob@example.org')).toBe('of-bob')
  expect([...secrets.values()]).not.toContain('of-ann')
})

test.each([
  ['here', submitUserProfileRequest({ userEmail: 'ann.lee@example.org' })],
  ['on another phone', getUserDetailsRequest()],
])('an address changed %s takes tokens and biometric unlock along', async (_, request) => {
  const email = 'ann.lee@example.org'
  const calls = fakeHttp(() => ({ body: { email, userRole: 'CARER' } }))
  const store = createSignedInStore()
  store.dispatch(enableBiometricsForUser(ANN))
  store.dispatch(request)
  await settled()
  store.dispatch(getUserDetailsRequest())
  await settled()

  expect(calls.at(-1)?.token).toBe('access-1')
  expect(store.getState().user.email).toBe(email)
  expect(store.getState().settings.usersWithBiometrics).toEqual([email])
  expect(secrets.get(getKeyName(email, 'refresh'))).toBe('refresh-1')
  expect(secrets.size).toBe(2)
})

describe('a changed address', () => {
  const email = 'ann.lee@example.org'

  async function readAccount(store: ReturnType<typeof createSignedInStore>) {
    fakeHttp(() => ({ body: { email, userRole: 'CARER' } }))
    store.dispatch(getUserDetailsRequest())
    await settled()
    return store.getState()
  }

  const tokensOf = (address: string) =>
    [getKeyName(address, 'access'), getKeyName(address, 'refresh')].map((key) => secrets.get(key))

  test.each([
    ['a write fails', () => jest.spyOn(secureStore, 'setKey').mockResolvedValueOnce()],
    ['the prompt is cancelled', () => (sensor.outcome = 'cancelled')],
    ['the finger is refused', () => (sensor.outcome = 'refused')],
  ])('loses no token when %s, and is followed the next time', async (_, hinder) => {
    const store = createSignedInStore()
    store.dispatch(enableBiometricsForUser(ANN))
    sensor.isPresent = true
    guardedSecrets.add(getKeyName(ANN, 'refresh'))
    hinder()
    expect(tokensOf((await readAccount(store)).user.email)).toEqual(['access-1', 'refresh-1'])

    sensor.outcome = 'recognised'
    expect((await readAccount(store)).user.email).toBe(email)
    expect(tokensOf(email)).toEqual(['access-1', 'refresh-1'])
    expect([...guardedSecrets]).toEqual([getKeyName(email, 'refresh')])
  })

  test('leads to the first screen although the old tokens cannot be deleted', async () => {
    jest.spyOn(secureStore, 'resetKey').mockRejectedValueOnce(new Error('locked'))
    const { completeProfile } = await readAccount(createSignedInStore())
    expect(completeProfile.isProfileCompleted).toBe(true)
  })
})

test('biometric unlock holds however the address is spelt', async () => {
  fakeHttp(() => ({ body: { userId: 1, accessToken: 'access-2', refreshToken: 'refresh-2' } }))
  sensor.isPresent = true
  const store = createSignedInStore()
  store.dispatch(enableBiometricsForUser('Ann@Example.org'))
  store.dispatch(signinRequest({ email: ANN, password: 'secret' }))
  await settled()
  expect([...guardedSecrets]).toEqual([getKeyName(ANN, 'refresh')])
})
