import { GENERAL_ERROR_MESSAGE } from '@/core/errors/messages'
import { getNativeHealthKitPermissionState } from '@/core/permissions/selectors'
import { buildSettings } from '@/platform/buildSettings'
import { crashReporting } from '@/platform/crashReporting'
import { getHealthStore } from '@/platform/healthStore'
import { openLink } from '@/platform/links'
import { fakeHttp } from '@test/fakeHttp'
import { spyOnHealthStore } from '@test/healthStore'
import { lateAnswer } from '@test/lateAnswer'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { connectHealthStore, disconnectHealthStore } from './actions'

jest.mock('@/platform/links')

type Health = ReturnType<typeof spyOnHealthStore>

afterEach(() => jest.restoreAllMocks())

async function connect(prepare: (health: Health) => unknown) {
  const health = spyOnHealthStore()
  prepare(health)
  fakeHttp(() => ({ body: { email: ANN } }))
  const store = createSignedInStore()
  const onEnd = jest.fn()
  store.dispatch(connectHealthStore({ onEnd }))
  await settled()
  const outcome = () => ({
    state: getNativeHealthKitPermissionState(store.getState()),
    toast: store.getState().error.message,
    opensApp: health.openApp.mock.calls.length > 0,
    hasEnded: onEnd.mock.calls.length === 1,
  })
  return { health, store, outcome }
}

const failing = (reason: unknown) => (health: Health) => health.initialize.mockRejectedValue(reason)
const NO_DATA = 'app.settings.connectedDevicesAndApps.noData'

// prettier-ignore
test.each<[string, (health: Health) => unknown, object]>([
  ['steps on one day only', (health) => health.getStepCount.mockRejectedValueOnce('Locked').mockResolvedValueOnce(1).mockResolvedValue(0), { state: 'GRANTED' }],
  ['no store', (health) => health.isAvailable.mockResolvedValue(false), { state: 'DECLINED' }],
  ['a cancelled sign-in', failing('Authorization cancelled'), { state: 'DECLINED', opensApp: true }],
  ['a refusal', failing(new Error('Unknown error from a native module')), { state: 'DECLINED', opensApp: true }],
  ['two weeks of nothing', (health) => health.getStepCount.mockResolvedValue(0), { state: 'DECLINED', toast: NO_DATA }],
  ['another failure', failing({ message: 'Out of order' }), { state: 'NOT_SET', toast: GENERAL_ERROR_MESSAGE }],
])('connecting with %s', async (_, prepare, expected) => {
  const { outcome } = await connect(prepare)
  expect(outcome()).toEqual({ opensApp: false, hasEnded: true, ...expected })
})

test('a phone that lacks its store is led to where it gets one', async () => {
  const store = getHealthStore()
  store.storePage = 'https://store.test/fit'
  await connect((health) => health.isAvailable.mockResolvedValue(false))
  delete store.storePage
  expect(openLink).toHaveBeenCalledWith('https://store.test/fit')
})

test('a store that answers after the switch went off again stays off', async () => {
  const slow = lateAnswer()
  const { health, store, outcome } = await connect((it) =>
    it.initialize.mockReturnValue(slow.answer),
  )
  store.dispatch(disconnectHealthStore())
  slow.give()
  await settled()
  expect(outcome()).toMatchObject({ state: 'DECLINED', hasEnded: true })
  expect(health.disconnect).toHaveBeenCalled()
})

test.each([
  ['Beta', [[new Error('Out of order')]]],
  ['Production', []],
])('what a %s build reports of a failure', async (name, reports) => {
  jest.replaceProperty(buildSettings, 'ENV_NAME', name)
  const report = jest.spyOn(crashReporting, 'captureException')
  await connect(failing('Out of order'))
  expect(report.mock.calls).toEqual(reports)
})
