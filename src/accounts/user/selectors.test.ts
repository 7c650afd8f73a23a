import { stateRestored } from '@/core/storedState/actions'
import { createSignedOutStore } from '@test/signedOutStore'
import * as selectors from './selectors'

function stateWith(user: Record<string, unknown>) {
  const store = createSignedOutStore()
  store.dispatch(stateRestored({ user }))
  return store.getState()
}

test.each([
  ['', '', '°C', 'kg'],
  ['fahrenheit', 'stones', '°F', 'st, lbs'],
  ['kelvin', 'ounces', '°C', 'kg'],
])('temperatures in "%s" and weights in "%s"', (temperatureUnit, weightUnit, degrees, weight) => {
  const state = stateWith({ temperatureUnit, weightUnit })
  expect(selectors.getSelectedTemperatureUnit(state).name).toBe(degrees)
  expect(selectors.getSelectedWeightUnit(state).name).toBe(weight)
})

test.each([
  [null, false],
  [[{ key: 'KELBRIN-APR-2020', value: false }], false],
  [
    [
      { key: 'seenWelcome', value: true },
      { key: 'KELBRIN-APR-2020', value: true },
    ],
    true,
  ],
])('the consent to the research among the flags %j', (flags, isGiven) => {
  expect(selectors.getIsKelbrinResearchAccepted(stateWith({ flags }))).toBe(isGiven)
})
