import { combineReducers, configureStore, Tuple } from '@reduxjs/toolkit'
import type { Action } from '@reduxjs/toolkit'
import { act, render } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import createSagaMiddleware from 'redux-saga'

import { settingsReducer } from '@/accounts/biometrics/reducer'
import { getReadyToShowBiometricsModal } from '@/accounts/biometrics/selectors'
import { resetUserDetails, setAuthenticated } from '@/accounts/user/actions'
import { userReducer } from '@/accounts/user/reducer'
import { setModal } from '@/core/modals/actions'
import { modalsReducer } from '@/core/modals/reducer'
import { finishedAskingForPermission, setShouldAskForPermissions } from '@/core/permissions/actions'
import { permissionsSaga } from '@/core/permissions/effects'
import { permissionsReducer } from '@/core/permissions/reducer'
import { getPermissionsToAskFor, getShouldAskForPermissions } from '@/core/permissions/selectors'
import { logUserOut } from '@/core/signIn/actions'
import { PermissionsManagerContainer } from './PermissionsManagerContainer'

const reducer = combineReducers({
  permissions: permissionsReducer,
  modals: modalsReducer,
  user: userReducer,
  settings: settingsReducer,
})

function start() {
  const effects = createSagaMiddleware()
  const store = configureStore({ reducer, middleware: () => new Tuple(effects) })
  effects.run(permissionsSaga)
  store.dispatch(setAuthenticated())
  render(
    <Provider store={store}>
      <PermissionsManagerContainer />
    </Provider>,
  )
  const send = (...actions: Action[]) => act(() => actions.forEach(store.dispatch))
  const modals = () => store.getState().modals.modalsList
  const isOver = () =>
    !getShouldAskForPermissions(store.getState()) && getReadyToShowBiometricsModal(store.getState())
  return { store, send, modals, isOver }
}

const ask = setShouldAskForPermissions({
  permissionsToAskFor: ['PUSH_NOTIFICATIONS', 'BATTERY_OPTIMISATION'],
})

test('the prompts come one after the other, and the biometric offer may follow the last', () => {
  const { send, modals, isOver } = start()
  send(ask)
  expect(modals()).toEqual(['PUSH_NOTIFICATIONS_PERMISSION_MODAL'])
  send(finishedAskingForPermission('PUSH_NOTIFICATIONS'))
  expect(modals()).toEqual(['BATTERY_MANAGEMENT_MODAL'])
  expect(isOver()).toBe(false)
  send(finishedAskingForPermission('BATTERY_OPTIMISATION'))
  expect(modals()).toEqual([])
  expect(isOver()).toBe(true)
})

test('a new row of prompts replaces the one that is being shown, without a second copy', () => {
  const { send, modals, isOver } = start()
  send(ask)
  send(setShouldAskForPermissions({ permissionsToAskFor: ['PUSH_NOTIFICATIONS'] }))
  expect(modals()).toEqual(['PUSH_NOTIFICATIONS_PERMISSION_MODAL'])
  send(finishedAskingForPermission('PUSH_NOTIFICATIONS'))
  expect(modals()).toEqual([])
  expect(isOver()).toBe(true)
})

test('a sign-out ends the row', () => {
  const { send, modals, isOver } = start()
  send(ask)
  send(logUserOut(), resetUserDetails())
  expect(modals()).toEqual([])
  expect(isOver()).toBe(true)
})

test('a prompt that another screen has opened closes, and the waiting ones stay', () => {
  const { store, send, modals } = start()
  send(ask, setModal('HEALTH_KIT_PERMISSION_MODAL'))
  send(finishedAskingForPermission('HEALTH_KIT'))
  expect(modals()).toEqual(['PUSH_NOTIFICATIONS_PERMISSION_MODAL'])
  expect(getPermissionsToAskFor(store.getState())).toHaveLength(2)
})
