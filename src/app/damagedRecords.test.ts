import { logUserOut } from '@/core/signIn/actions'
import { createPersistor } from '@/core/storedState/persistor'
import { forgetEverything, storedItems } from '@test/phoneServices'
import { settled } from '@test/settled'
import { createStore } from './createStore'
import { storedSlices } from './storedSlices'

async function startOn(slice: string, record: string) {
  storedItems.set(slice, record)
  const store = createStore()
  await createPersistor(store, storedSlices).restore()
  return store
}

beforeEach(forgetEverything)

test.each([
  [
    'settings',
    { usersWithBiometrics: null, isBiometricsModalShown: true },
    { usersWithBiometrics: [], isBiometricsModalShown: true },
  ],
  ['settings', { usersWithBiometrics: [{}] }, { usersWithBiometrics: [] }],
  ['timezone', { currentTimezone: {} }, { currentTimezone: null }],
  ['localisation', { currentLocale: 7 }, { currentLocale: null }],
  ['localisation', { currentLocale: 'en' }, { currentLocale: 'en' }],
  ['login', { OTPCode: null }, { OTPCode: { OTPErrors: { status: 0 } } }],
  [
    'login',
    { OTPCode: { hasAlreadyVerifiedViaOtp: true, OTPErrors: [] } },
    { OTPCode: { hasAlreadyVerifiedViaOtp: true, OTPErrors: { status: 0 } } },
  ],
  ['user', { flags: {}, email: 5 }, { flags: null, email: '' }],
] as const)(
  'of %s stored as %j, only what is of the wrong kind starts afresh',
  async (slice, state, sound) => {
    const store = await startOn(slice, JSON.stringify({ state }))
    expect(store.getState()[slice]).toMatchObject(sound)
  },
)

test('a damaged record that was kept aside goes with the sign-out', async () => {
  const store = await startOn('completeProfile', '{"state":{"cancerTypes":[{"cancerType":"BREAST')
  expect([...storedItems.values()].join()).toContain('BREAST')
  store.dispatch(logUserOut())
  await settled()
  expect([...storedItems.values()].join()).not.toContain('BREAST')
})
