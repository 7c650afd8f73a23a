/*
 * Checks when the offer of biometric unlock appears, using the real reducers and fake timers. No
 * sagas run in this store, so the helpers dispatch by hand what a sign-in and sign-out would bring
 * about. `openApp` renders the handler once and returns those helpers; several users can then
 * follow each other on the same phone.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { act, render } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { closeModal } from '@/core/modals/actions'
import { modalsReducer } from '@/core/modals/reducer'
import { logUserOut } from '@/core/signIn/actions'
import { forgetEverything, sensor } from '@test/phoneServices'
import { setCompleteProfileData } from '../../profile/actions'
import { completeProfileReducer } from '../../profile/reducer'
import { resetUserDetails, setAuthenticated, setUserEmail } from '../../user/actions'
import { userReducer } from '../../user/reducer'
import { setReadyToShowBiometricsModal } from '../actions'
import { settingsReducer } from '../reducer'
import { BiometricsAvailabilityHandler } from './BiometricsAvailabilityHandler'

// Puts the fake secure store in place of the native one, so that `sensor` decides what the handler
// finds.
jest.mock('@/platform/secureStore', () => require('@test/phoneServices'))

const reducer = combineReducers({
  user: userReducer,
  completeProfile: completeProfileReducer,
  settings: settingsReducer,
  modals: modalsReducer,
})

async function openApp() {
  const store = configureStore({ reducer })
  render(
    <Provider store={store}>
      <BiometricsAvailabilityHandler />
    </Provider>,
  )
  // The async `act` also lets the handler's promise about the sensor resolve before the test goes
  // on.
  const send = (...actions: { type: string }[]) =>
    act(async () => actions.forEach((action) => store.dispatch(action)))
  const pass = (time: number) => act(async () => jest.advanceTimersByTime(time))
  // Without cancer types the user counts as no patient here, as the carer in the first test shows.
  const signIn = (email: string, ...cancerTypes: string[]) =>
    send(
      setUserEmail(email),
      setAuthenticated(),
      setCompleteProfileData({ cancerTypes: cancerTypes.map((cancerType) => ({ cancerType })) }),
      setReadyToShowBiometricsModal(true),
    )
  // The reset is sent separately, since `logUserOut` has no saga here to trigger it.
  const signOut = () => send(logUserOut(), resetUserDetails())
  const offer = () => store.getState().modals.currentModal
  return { send, pass, signIn, signOut, offer }
}

beforeEach(() => {
  forgetEverything()
  sensor.isPresent = true
  jest.useFakeTimers()
})
// Fake timers would otherwise leak into whatever runs next.
afterEach(() => jest.useRealTimers())

test('the first patient on a phone gets the offer, and nobody after that', async () => {
  const { send, pass, signIn, signOut, offer } = await openApp()
  await signIn('carer@example.org')
  // Far beyond the 900 ms delay, so a missing offer isn't just a late one.
  await pass(5000)
  expect(offer()).toBeNull()
  await signOut()

  await signIn('ann@example.org', 'BREAST')
  await pass(900)
  expect(offer()).toBe('BIOMETRICS_AVAILABILITY_MODAL')
  // Closed by hand, so that the null expected for Bob can't be confused with Ann's modal still
  // standing.
  await send(closeModal('BIOMETRICS_AVAILABILITY_MODAL'))
  await signOut()

  await signIn('bob@example.org', 'LUNG')
  await pass(5000)
  expect(offer()).toBeNull()
})

test('a patient who signs out at once gets the offer at the next sign-in, not before', async () => {
  const { pass, signIn, signOut, offer } = await openApp()
  await signIn('ann@example.org', 'BREAST')
  // Leaves 400 of the 900 ms to go, so the sign-out has to cancel a running timer.
  await pass(500)
  await signOut()
  await pass(5000)
  expect(offer()).toBeNull()

  await signIn('ann@example.org', 'BREAST')
  // The full delay counts again from the new sign-in; the cancelled offer was not recorded as
  // made.
  await pass(900)
  expect(offer()).toBe('BIOMETRICS_AVAILABILITY_MODAL')
})

test('a phone without a sensor makes no offer', async () => {
  sensor.isPresent = false
  const { pass, signIn, offer } = await openApp()
  await signIn('ann@example.org', 'BREAST')
  await pass(5000)
  expect(offer()).toBeNull()
})
