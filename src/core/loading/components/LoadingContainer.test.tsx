import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { crashReporting } from '@/platform/crashReporting'
import { REQUEST_TIME_OUT_MESSAGE } from '../../errors/messages'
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
  const turnTo = (appState: string) => rerender(draw(appState))
  return { send, pass, message, isSignedOut, turnTo }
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

const isCovered = () => screen.queryByLabelText('Loading') !== null

test('gives up a wait without end: reports it, and gives the screen back with an error', () => {
  const report = jest.spyOn(crashReporting, 'captureException')
  const { send, pass, message, isSignedOut } = show()
  send(switchOnLoadingManually())
  pass(64)
  expect(isCovered()).toBe(true)
  pass(1)
  expect(isCovered()).toBe(false)
  expect(message()).toBe(REQUEST_TIME_OUT_MESSAGE)
  expect(isSignedOut()).toBe(false)
  expect(report).toHaveBeenCalledWith(
    expect.any(Error),
    expect.objectContaining({
      tags: expect.objectContaining({ activeRequests: '["SWITCH_ON_LOADING_MANUALLY"]' }),
    }),
  )
})

test('waits anew for each request of a chain', () => {
  const { send, pass } = show()
  send(switchOnLoadingManually())
  for (let request = 0; request < 8; request += 1) {
    send({ type: 'SAVE_FAVOURITE_REQUEST' })
    pass(9)
    send({ type: 'SAVE_FAVOURITE_SUCCESS' })
  }
  expect(isCovered()).toBe(true)
})

test('gives nobody up who is asked for the password', () => {
  const { send, pass, message } = show()
  send(switchOnLoadingManually())
  send(setCurrentModal('SESSION_EXPIRATION_MODAL'))
  pass(600)
  expect(message()).toBeUndefined()

  send(closeModal('SESSION_EXPIRATION_MODAL'))
  pass(64)
  send(clearActiveRequests())
  pass(600)
  expect(message()).toBe('app.general.longWait')
})

test('goes on waiting when the app was left meanwhile, where a second press would save twice', () => {
  const { send, pass, message, turnTo } = show()
  send(switchOnLoadingManually())
  turnTo('background')
  pass(600)
  expect(message()).toBeUndefined()
  turnTo('active')
  expect(isCovered()).toBe(true)
  pass(65)
  expect(isCovered()).toBe(false)
})
