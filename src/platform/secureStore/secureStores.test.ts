import * as sensors from 'expo-local-authentication'
import * as library from 'expo-secure-store'

import { crashReporting } from '../crashReporting'
import { SecureKeyStore } from './SecureKeyStore'
import { SensitiveInfoStorage } from './SensitiveInfoStorage'

type MockOptions = library.SecureStoreOptions

/** What the phone's own storage holds. */
const mockItems = new Map<string, { value: string; requireAuthentication?: boolean }>()

jest.mock('expo-secure-store', () => {
  const nameOf = (key: string, options: MockOptions = {}) => `${options.keychainService}/${key}`
  return {
    canUseBiometricAuthentication: jest.fn(() => true),
    getItemAsync: jest.fn(
      async (key: string, options?: MockOptions) =>
        mockItems.get(nameOf(key, options))?.value ?? null,
    ),
    setItemAsync: jest.fn(async (key: string, value: string, options?: MockOptions) => {
      const name = nameOf(key, options)
      const { requireAuthentication } = mockItems.get(name) ?? options ?? {}
      mockItems.set(name, { value, requireAuthentication })
    }),
    deleteItemAsync: jest.fn(
      async (key: string, options?: MockOptions) => void mockItems.delete(nameOf(key, options)),
    ),
  }
})
jest.mock('expo-local-authentication', () => ({
  AuthenticationType: { FINGERPRINT: 1, FACIAL_RECOGNITION: 2, IRIS: 3 },
  authenticateAsync: jest.fn(),
  isEnrolledAsync: jest.fn(),
  supportedAuthenticationTypesAsync: jest.fn(),
}))
jest.mock('../crashReporting', () => ({ crashReporting: { captureException: jest.fn() } }))

const { FINGERPRINT, FACIAL_RECOGNITION } = sensors.AuthenticationType
const KEY = '0123456789abcdef'
const SECRET = 'refresh-token-of-ann'

const android = new SecureKeyStore()
const ios = new SensitiveInfoStorage()
const stores = [
  ['Android', android],
  ['iOS', ios],
] as const

const captured = jest.mocked(crashReporting.captureException)

function givePhone(types: sensors.AuthenticationType[], isEnrolled = true) {
  jest.mocked(sensors.isEnrolledAsync).mockResolvedValue(isEnrolled)
  jest.mocked(sensors.supportedAuthenticationTypesAsync).mockResolvedValue(types)
}

beforeEach(() => {
  jest.clearAllMocks()
  mockItems.clear()
  givePhone([FINGERPRINT])
})

describe.each(stores)('on %s', (_, store) => {
  test('a secret is kept until it is deleted, and its absence is no failure', async () => {
    await store.setKey(KEY, SECRET, false)
    expect(await store.getKey(KEY)).toBe(SECRET)
    await store.resetKey(KEY)
    expect(await store.getKey(KEY)).toBeNull()
    expect(sensors.authenticateAsync).not.toHaveBeenCalled()
    expect(captured).not.toHaveBeenCalled()
  })

  test('a failed write is reported without the secret, and stops nobody', async () => {
    const failure = Object.assign(new Error('The disk is full'), { code: 'ERR_WRITE' })
    jest.mocked(library.setItemAsync).mockRejectedValueOnce(failure)
    await store.setKey(KEY, SECRET, true)
    const tags = { method: 'setKey', errorCode: 'ERR_WRITE', partialKey: '01234', isSecure: 'true' }
    expect(captured.mock.calls).toEqual([[failure, { level: 'error', tags }]])
  })

  test('a failed read is reported, and gives nothing', async () => {
    const failure = new Error('The item is damaged')
    jest.mocked(library.getItemAsync).mockRejectedValueOnce(failure)
    expect(await store.getKey(KEY)).toBeNull()
    const tags = { method: 'getKey', errorCode: 'NO_CODE', partialKey: '01234', isSecure: 'false' }
    expect(captured.mock.calls).toEqual([[failure, { level: 'warning', tags }]])
  })

  test.each([
    ['a fingerprint reader', [FINGERPRINT], true, 'FINGERPRINT', 'Touch ID'],
    ['a face scanner', [FACIAL_RECOGNITION], true, 'FACE', 'Face ID'],
    ['both', [FINGERPRINT, FACIAL_RECOGNITION], true, 'FINGERPRINT', 'Biometric unlock'],
    ['a reader that knows no finger', [FINGERPRINT], false, null, null],
    ['no sensor', [], true, null, null],
  ])('a phone with %s is told as such', async (__, types, isEnrolled, type, name) => {
    givePhone(types, isEnrolled)
    expect(await store.getGenericSupportedBiometryType()).toBe(type)
    expect(await store.getSupportedBiometryName()).toBe(name)
  })
})

type Outcome = Awaited<ReturnType<typeof sensors.authenticateAsync>>

test.each<[Outcome, string | null, number]>([
  [{ success: true }, SECRET, 0],
  [{ success: false, error: 'user_cancel' }, 'CANCEL', 0],
  [{ success: false, error: 'user_fallback' }, 'CANCEL', 0],
  [{ success: false, error: 'lockout' }, null, 1],
])('Android gives a protected secret as its prompt ends: %j', async (outcome, given, reports) => {
  await android.setKey(KEY, SECRET, true)
  jest.mocked(sensors.authenticateAsync).mockResolvedValueOnce(outcome)
  expect(await android.getKey(KEY, true)).toBe(given)
  expect(sensors.authenticateAsync).toHaveBeenCalledTimes(1)
  expect(captured).toHaveBeenCalledTimes(reports)
})

test('Android asks nothing where there is no sensor to ask', async () => {
  givePhone([])
  await android.setKey(KEY, SECRET, true)
  expect(await android.getKey(KEY, true)).toBe(SECRET)
  expect(sensors.authenticateAsync).not.toHaveBeenCalled()
})

test.each([
  ['User canceled the operation.', 'CANCEL', 0],
  ['Canceled by user.', 'CANCEL', 0],
  ['Authentication failed.', null, 1],
])('iOS tells a cancelled prompt from a failed one: %s', async (reason, given, reports) => {
  const failure = new Error(`Calling the function has failed\n→ Caused by: ${reason}`)
  jest.mocked(library.getItemAsync).mockRejectedValueOnce(failure)
  expect(await ios.getKey(KEY, true)).toBe(given)
  expect(captured).toHaveBeenCalledTimes(reports)
})

test('iOS guards a secret as the last write asked, where the phone can', async () => {
  const isGuarded = () => [...mockItems.values()].map((item) => item.requireAuthentication)
  await ios.setKey(KEY, SECRET, false)
  await ios.setKey(KEY, SECRET, true)
  expect(isGuarded()).toEqual([true])

  jest.mocked(library.canUseBiometricAuthentication).mockReturnValueOnce(false)
  await ios.setKey(KEY, SECRET, true)
  expect(isGuarded()).toEqual([false])
})
