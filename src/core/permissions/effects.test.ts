import { fakeHttp } from '@test/fakeHttp'
import { settled } from '@test/settled'
import { createSignedInStore } from '@test/signedInStore'
import { logUserOut } from '../signIn/actions'
import {
  setBatteryOptimisationState,
  setHealthAppPermission,
  setModalReminderLastSeen,
  setPushNotificationsPermission,
} from './actions'
import {
  getBatteryOptimisationPermissionState,
  getModalReminderLastSeen,
  getNativeHealthKitPermissionState,
  getPushNotificationsPermissionState,
  getShouldShowHealthAppsPermissionsModal,
} from './selectors'

test('the account learns where the steps come from, and the phone keeps it for its next user', async () => {
  const calls = fakeHttp(() => ({ body: { email: 'ann@example.org' } }))
  const store = createSignedInStore()
  store.dispatch(setHealthAppPermission({ application: 'appleHealth', permissionState: 'GRANTED' }))
  store.dispatch(setHealthAppPermission({ application: 'fitbit', permissionState: 'POSTPONED' }))
  store.dispatch(
    setHealthAppPermission({ application: 'androidHealth', permissionState: 'GRANTED' }),
  )
  await settled()
  expect(calls.map(({ method, body }) => [method, body])).toEqual([
    ['PATCH', { stepsAppleHealthEnabled: true }],
    ['PATCH', { stepsFitbitEnabled: false }],
  ])

  store.dispatch(logUserOut())
  expect(getNativeHealthKitPermissionState(store.getState())).toBe('GRANTED')
  expect(getShouldShowHealthAppsPermissionsModal(store.getState())).toBe(false)
})

test('a choice about one permission leaves what is known of the others, and of the last prompt', () => {
  const store = createSignedInStore()
  store.dispatch(setModalReminderLastSeen({ lastSeen: '2026-03-02T09:30:00.000Z' }))
  store.dispatch(setPushNotificationsPermission({ permissionState: 'GRANTED' }))
  store.dispatch(setBatteryOptimisationState({ permissionState: 'DECLINED' }))

  const state = store.getState()
  expect(getModalReminderLastSeen(state)).toBe('2026-03-02T09:30:00.000Z')
  expect(getPushNotificationsPermissionState(state)).toBe('GRANTED')
  expect(getBatteryOptimisationPermissionState(state)).toBe('DECLINED')
  expect(getNativeHealthKitPermissionState(state)).toBe('NOT_SET')
})
