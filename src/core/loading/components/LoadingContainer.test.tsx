import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { crashReporting } from '@/platform/crashReporting'
import { errorReducer } from '../../errors/reducer'
import { getErrorMessage } from '../../errors/selectors'
import { closeModal, setCurrentModal } from '../../modals/actions'
import { modalsReducer } from '../../modals/reducer'
import { logUserOut } from '../../signIn/actions'
import { clearActiveRequests, switchOnLoadingManually } from '../actions'
import { loadingReducer } from '../reducer'
import { LoadingContainer } from './LoadingContainer'

const reducer = combineReducers({
  loading: loadingReducer,
  error: errorReducer,
  modals: modalsReducer,
})

function show() {
  const store = configureStore({ reducer })
  const dispatch = jest.spyOn(store, 'dispatch')
  const draw = (appState: string) => (
    <Provider store={store}>
      <LoadingContainer appState={appState} />
    </Provider>
  )
  const { rerender } = render(draw('active'))
  const send = (action: { type: string }) => act(() => store.dispatch(action))
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000))
  const message = () => getErrorMessage(store.getState())
  const isSignedOut = () => dispatch.mock.calls.some(([action]) => logUserOut.match(action))
  const leave = () => rerender(draw('background'))
  const comeBack = () => rerender(draw('active'))
  return { send, pass, message, isSignedOut, leave, comeBack }
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('asks for patience once nothing has changed for six seconds', () => {
  const { send, pass, message } = show()
  send(switchOnLoadingManually())
  pass(5)
  send(switchOnLoadingManually())
  pass(5)
  expect(message()).toBeUndefined()
  pass(1)
  expect(message()).toBe('app.general.longWait')
})

test('gives up a wait without end: reports it and signs the user out', () => {
  const report = jest.spyOn(crashReporting, 'captureException')
  const { send, pass, isSignedOut } = show()
  send(switchOnLoadingManually())
  pass(64)
  expect(isSignedOut()).toBe(false)
  pass(1)
  expect(isSignedOut()).toBe(true)
  expect(report).toHaveBeenCalledWith(
    expect.any(Error),
    expect.objectContaining({
      tags: expect.objectContaining({ activeRequests: '["SWITCH_ON_LOADING_MANUALLY"]' }),
    }),
  )
})

test('gives nobody up who is asked for the password', () => {
  const { send, pass, message, isSignedOut } = show()
  send(switchOnLoadingManually())
  send(setCurrentModal('SESSION_EXPIRATION_MODAL'))
  pass(600)
  expect(message()).toBeUndefined()
  expect(isSignedOut()).toBe(false)

  send(closeModal('SESSION_EXPIRATION_MODAL'))
  pass(64)
  send(clearActiveRequests())
  pass(600)
  expect(isSignedOut()).toBe(false)
})

test('waits for nothing any more once the app was left, however long', () => {
  const { send, pass, message, isSignedOut, leave, comeBack } = show()
  send(switchOnLoadingManually())
  expect(screen.queryByLabelText('Loading')).not.toBeNull()
  leave()
  pass(600)
  comeBack()
  expect(screen.queryByLabelText('Loading')).toBeNull()
  expect([message(), isSignedOut()]).toEqual([undefined, false])
})
