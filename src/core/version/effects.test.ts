import { fakeHttp } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { createSignedInStore } from '@test/signedInStore'
import { getLatestVersionRequest } from './requests'

beforeEach(forgetEverything)

// The installed version is 3.10.0.
test.each([
  [
    'a newer version is offered',
    { latest: '3.10.1', minimum: '3.9.9' },
    ['APP_VERSION_MODAL'],
    true,
  ],
  ['an older version is not', { latest: '3.9.9', minimum: '3.9.9' }, [], true],
  [
    'a required version signs out, and is no offer',
    { latest: '4.0.0', minimum: '3.11.0' },
    [],
    false,
  ],
  ['an answer without versions changes nothing', { latest: null }, [], true],
])('%s', async (_, body, offered, staysSignedIn) => {
  fakeHttp(({ path }) => ({ body: path.endsWith('app-version') ? body : {} }))
  const store = createSignedInStore()
  store.dispatch(getLatestVersionRequest())
  await settled()

  const { modals, user, version } = store.getState()
  expect(modals.modalsList).toEqual(offered)
  expect(version.latestVersionPrompt).toBe(offered.length ? body.latest : '')
  expect(user.isAuthenticated).toBe(staysSignedIn)
})
