import { configureStore } from '@reduxjs/toolkit'
import { act, render, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import branch, { BranchEvent } from 'react-native-branch'
import { OneSignal } from 'react-native-onesignal'
import { Provider } from 'react-redux'

import { resetUserDetails } from '@/accounts/user/actions'
import { userReducer } from '@/accounts/user/reducer'
import { setPushNotificationsPermission } from '@/core/permissions/actions'
import { permissionsReducer } from '@/core/permissions/reducer'
import { receivedBranchLink } from './links/actions'
import { BranchContainer } from './links/BranchContainer'
import { useOneSignal } from './remote/useOneSignal'

jest.mock('@/platform/buildSettings', () => ({
  buildSettings: { ONESIGNAL_APP_ID: 'an-app', BRANCH_KEY: 'a-key', ENVIRONMENT: 'PRODUCTION' },
}))
jest.mock('@/platform/crashReporting', () => ({ crashReporting: { captureException: jest.fn() } }))
jest.mock('react-native-branch', () => ({
  __esModule: true,
  default: { subscribe: jest.fn(), createBranchUniversalObject: jest.fn(async (id) => ({ id })) },
  BranchEvent: jest.fn(() => ({ logEvent: async () => {} })),
}))
jest.mock('react-native-onesignal', () => ({
  OneSignal: {
    initialize: jest.fn(),
    login: jest.fn(),
    logout: jest.fn(),
    User: {
      addEmail: jest.fn(),
      removeEmail: jest.fn(),
      pushSubscription: { optIn: jest.fn(), optOut: jest.fn() },
    },
    Notifications: { addEventListener: jest.fn(), removeEventListener: jest.fn() },
  },
}))

function signedInPatient() {
  const signedIn = { isAuthenticated: true, isMixpanelIdentified: true, role: 'PATIENT' } as const
  const user = {
    ...userReducer(undefined, { type: '' }),
    ...signedIn,
    id: 7,
    email: 'ann@example.org',
  }
  const store = configureStore({
    reducer: { user: userReducer, permissions: permissionsReducer },
    preloadedState: { user },
  })
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  return { store, wrapper }
}

test('the push service knows the user, and has one listener, until the sign-out', () => {
  const { store, wrapper } = signedInPatient()
  const { addEventListener, removeEventListener } = jest.mocked(OneSignal.Notifications)
  const listeners = () => addEventListener.mock.calls.length - removeEventListener.mock.calls.length
  renderHook(useOneSignal, { wrapper })
  expect(OneSignal.login).toHaveBeenCalledWith('7')
  expect(OneSignal.User.addEmail).toHaveBeenCalledWith('ann@example.org')
  expect(OneSignal.User.pushSubscription.optIn).not.toHaveBeenCalled()

  for (const permissionState of ['GRANTED', 'DECLINED', 'GRANTED'] as const) {
    act(() => void store.dispatch(setPushNotificationsPermission({ permissionState })))
  }
  expect(listeners()).toBe(1)

  jest.mocked(OneSignal.User.pushSubscription.optOut).mockClear()
  act(() => void store.dispatch(resetUserDetails()))
  expect(listeners()).toBe(0)
  expect(OneSignal.User.pushSubscription.optOut).toHaveBeenCalled()
  expect(OneSignal.logout).toHaveBeenCalledTimes(1)
  expect(OneSignal.User.removeEmail).not.toHaveBeenCalled()
})

test("the link service hears of a patient's session; a failed open gives its link to no other", async () => {
  const { store, wrapper } = signedInPatient()
  const dispatch = jest.spyOn(store, 'dispatch')
  render(<BranchContainer appState="active" />, { wrapper })
  await act(async () => {})
  expect(BranchEvent).toHaveBeenCalledWith('Session start patient ios', { id: 'session' })

  const { onOpenStart, onOpenComplete } = Object(jest.mocked(branch.subscribe).mock.lastCall![0])
  onOpenStart({ uri: 'ostiva://log' })
  onOpenComplete({ error: 'No connection' })
  onOpenStart({ uri: 'ostiva://mycare' })
  onOpenComplete({ params: {} })
  expect(dispatch.mock.calls).toEqual([
    [receivedBranchLink({ params: {}, uri: 'ostiva://mycare' })],
  ])
})
