import { NavigationContainer } from '@react-navigation/native'
import { configureStore } from '@reduxjs/toolkit'
import type { UnknownAction } from '@reduxjs/toolkit'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { forgetEverything, secrets, secureStore, sensor } from '@test/phoneServices'
import { getKeyName } from '../../tokens/keyName'
import { RetryAuthenticationModal } from './RetryAuthenticationModal'

jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
)
jest.mock('@/platform/secureStore', () => require('@test/phoneServices'))

const ANN = 'ann@example.org'
const item = getKeyName(ANN, 'refresh')

function open({ isAuthenticated = true, isEnrolled = false }) {
  const answers: unknown[] = []
  const state = {
    user: { email: ANN, isAuthenticated },
    settings: { usersWithBiometrics: isEnrolled ? [ANN] : [] },
    localisation: {},
    error: {},
  }
  const store = configureStore({
    reducer: (session = state, { type, payload }: UnknownAction) => {
      if (type === 'RETRIEVED_REFRESH_TOKEN') answers.push(payload)
      return session
    },
  })
  const { unmount } = render(
    <Provider store={store}>
      <NavigationContainer>
        <RetryAuthenticationModal />
      </NavigationContainer>
    </Provider>,
  )
  return { answers, unmount }
}

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)))

beforeEach(() => {
  forgetEverything()
  sensor.isPresent = true
  jest.useFakeTimers()
})
afterEach(() => jest.useRealTimers())

test('finds a token that the store gives a little later, and shows nothing', async () => {
  const { answers } = open({})
  await pass(300)
  secrets.set(item, 'refresh-1')
  await pass(100)
  expect(answers).toEqual(['refresh-1'])
  expect(screen.toJSON()).toBeNull()
})

test('gives a token up after four reads, and at once for nobody', async () => {
  const read = jest.spyOn(secureStore, 'getKey')
  const { answers } = open({})
  await pass(1500)
  expect(answers).toEqual([])
  await pass(100)
  expect(answers).toEqual([null])
  expect(read).toHaveBeenCalledTimes(4)

  expect(open({ isAuthenticated: false }).answers).toEqual([null])
})

test('says nothing once a more urgent modal took its place', async () => {
  const { answers, unmount } = open({})
  await pass(100)
  unmount()
  await pass(5000)
  expect(answers).toEqual([])
})

test('asks for the finger until it is known, or for the password', async () => {
  secrets.set(item, 'refresh-1')
  sensor.outcome = 'cancelled'
  const { answers } = open({ isEnrolled: true })
  await press('Authenticate')
  expect(answers).toEqual([])

  sensor.outcome = 'recognised'
  await pass(1000)
  await press('Authenticate')
  expect(answers).toEqual(['refresh-1'])

  await press('Sign in with your password')
  expect(answers).toEqual(['refresh-1', null])
})
