import { getCurrentSignIn } from '@/accounts/authentication/selectors'
import { setPushNotificationsPermission } from '@/core/permissions/actions'
import { getPushNotificationsPermissionState } from '@/core/permissions/selectors'
import type { PermissionState } from '@/core/permissions/types'
import { logUserOut } from '@/core/signIn/actions'
import { crashReporting } from '@/platform/crashReporting'
import { localNotifications } from '@/platform/localNotifications'
import type { AuthorizationStatus } from '@/platform/localNotifications/types'
import { askInSystemDialog } from '@/platform/systemDialog'
import { fakeHttp } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { changeEmailConsent, togglePushNotifications } from './actions'

jest.mock('@/platform/localNotifications')
jest.mock('@/platform/systemDialog')

const phone = jest.mocked(localNotifications)

beforeEach(() => {
  forgetEverything()
  jest.resetAllMocks()
})

async function toggleFrom(permissionState: PermissionState) {
  const store = createSignedInStore()
  store.dispatch(setPushNotificationsPermission({ permissionState }))
  store.dispatch(togglePushNotifications())
  await settled()
  return getPushNotificationsPermissionState(store.getState())
}

test.each<[PermissionState, AuthorizationStatus, AuthorizationStatus, PermissionState, number]>([
  ['DECLINED', 'authorised', 'denied', 'GRANTED', 0],
  ['NOT_SET', 'notDetermined', 'authorised', 'GRANTED', 0],
  ['NOT_SET', 'notDetermined', 'denied', 'DECLINED', 0],
  ['DECLINED', 'denied', 'authorised', 'DECLINED', 1],
  ['NOT_SET', 'provisional', 'authorised', 'NOT_SET', 0],
])(
  'from %s, on a phone that is %s and would answer %s, the switch ends %s',
  async (stored, status, answer, ending, visitsToSettings) => {
    phone.getAuthorizationStatus.mockResolvedValue(status)
    phone.requestPermission.mockResolvedValue(answer)
    jest.mocked(askInSystemDialog).mockResolvedValue(true)
    expect(await toggleFrom(stored)).toBe(ending)
    expect(phone.openSettings).toHaveBeenCalledTimes(visitsToSettings)
  },
)

test('reminders that could not be cancelled do not show as off', async () => {
  jest.spyOn(crashReporting, 'captureException').mockImplementation()
  phone.cancelAll.mockRejectedValue(new Error('No service'))
  expect(await toggleFrom('GRANTED')).toBe('GRANTED')
})

test('a consent that still waits for its turn at a sign-out is not sent', async () => {
  const late = lateAnswer()
  const calls = fakeHttp(() => late.answer.then(() => ({ body: { email: ANN } })))
  const store = createSignedInStore()
  const onEnd = jest.fn()
  const choice = {
    signIn: getCurrentSignIn(store.getState()),
    consent: 'marketingConsent',
    onEnd,
  } as const
  store.dispatch(changeEmailConsent({ ...choice, isGiven: false }))
  store.dispatch(changeEmailConsent({ ...choice, isGiven: true }))
  await settled()
  store.dispatch(logUserOut())
  late.give()
  await settled()

  const patches = calls.filter(({ method }) => method === 'PATCH')
  expect(patches.map(({ body }) => body)).toEqual([{ marketingConsent: false }])
  expect(onEnd).toHaveBeenCalledTimes(2)
})
