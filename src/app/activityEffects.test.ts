import { appBecameActive, appWentToBackground } from '@/core/activity/actions'
import { stateRestored } from '@/core/storedState/actions'
import { crashReporting } from '@/platform/crashReporting'
import { MixpanelTracker } from '@/platform/eventAnalytics'
import { fakeHttp } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { createStore } from './createStore'

const checks = ['api/v1/service/app-version', '_health']

beforeEach(forgetEverything)

test.each([
  ['nobody', createStore, checks, 'App was opened'],
  [
    'a signed-in user',
    createSignedInStore,
    [...checks, 'api/v1/current', 'api/v1/integrations/posthog/projects/1/surveys'],
    `User ${ANN} opened the app`,
  ],
])(
  'an app that comes to the front with %s checks on the service',
  async (_, start, paths, crumb) => {
    const calls = fakeHttp(() => ({ body: { ok: true } }))
    const breadcrumb = jest.spyOn(crashReporting, 'addBreadcrumb')
    const store = start()
    store.dispatch(appBecameActive())
    await settled()

    expect(calls.map(({ path }) => path)).toEqual(paths)
    expect(breadcrumb).toHaveBeenLastCalledWith(expect.objectContaining({ message: crumb }))
    expect(Date.parse(store.getState().session.start!)).toBeCloseTo(Date.now(), -4)
  },
)

test('an app that leaves the front tells how long it was used', async () => {
  const track = jest.spyOn(MixpanelTracker, 'trackWithProperties')
  const store = createStore()
  const start = new Date(Date.now() - 90_900).toISOString()
  store.dispatch(stateRestored({ session: { start } }))
  store.dispatch(appWentToBackground())
  await settled()

  const sessionDuration = 90
  expect(track).toHaveBeenCalledWith('appClosed', expect.objectContaining({ sessionDuration }))
})
