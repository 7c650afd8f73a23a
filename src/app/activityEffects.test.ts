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

beforeEach(() => {
  forgetEverything()
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] })
})

test.each([
  ['nobody', createStore, checks, 'App was opened'],
  [
    'a signed-in user',
    createSignedInStore,
    [
      ...checks,
      'api/v1/integrations/posthog/projects/1/surveys',
      'api/v1/current',
      'api/v1/current/unconsented-projects',
      expect.stringMatching(/^api\/v1\/current\/schedule\?startDate=/),
    ],
    'User 1 opened the app',
  ],
])(
  'an app that comes to the front with %s checks on the service',
  async (_, start, paths, crumb) => {
    const calls = fakeHttp(() => ({ body: { ok: true, email: ANN } }))
    const breadcrumb = jest.spyOn(crashReporting, 'addBreadcrumb')
    const store = start()
    store.dispatch(appBecameActive())
    await settled()

    expect(calls.map(({ path }) => path)).toEqual(paths)
    expect(breadcrumb).toHaveBeenLastCalledWith(expect.objectContaining({ message: crumb }))
    expect(Date.parse(store.getState().session.start!)).toBe(Date.now())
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

test.each([
  [900, [], false],
  [901, [['appClosed', 60]], true],
])('coming back %i seconds after following an article’s link', async (away, told, isNewSession) => {
  fakeHttp(() => ({ body: { ok: true } }))
  const track = jest.spyOn(MixpanelTracker, 'trackWithProperties').mockClear()
  const start = new Date(Date.now() - 60_000).toISOString()
  const articles = { isArticleOpenedExternally: true }
  const store = createStore()
  store.dispatch(stateRestored({ session: { start }, articles }))
  store.dispatch(appWentToBackground())
  jest.setSystemTime(Date.now() + away * 1000)
  store.dispatch(appBecameActive())
  await settled()

  expect(track.mock.calls.map(([name, about]) => [name, about?.sessionDuration])).toEqual(told)
  expect(store.getState().session.start !== start).toBe(isNewSession)
  expect(store.getState().articles.isArticleOpenedExternally).toBe(false)
})
