import { NavigationContainer } from '@react-navigation/native'
import { configureStore } from '@reduxjs/toolkit'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { setSelectedTerritory } from '@/accounts/profile/actions'
import { completeProfileReducer } from '@/accounts/profile/reducer'
import { errorReducer } from '@/core/errors/reducer'
import { localisationReducer } from '@/i18n/reducer'
import type { Territory } from '@/i18n/territories'
import type { DatePickerProps } from './DatePicker'
import { DatePicker } from './DatePicker'

function draw(props: DatePickerProps, territory?: Territory) {
  const store = configureStore({
    reducer: {
      completeProfile: completeProfileReducer,
      error: errorReducer,
      localisation: localisationReducer,
    },
  })
  if (territory) store.dispatch(setSelectedTerritory(territory))
  render(
    <Provider store={store}>
      <NavigationContainer>
        <DatePicker {...props} testID="date" />
      </NavigationContainer>
    </Provider>,
  )
}

const evening = new Date(2024, 2, 31, 21, 5).toISOString()

test.each<[string, DatePickerProps, Territory | undefined]>([
  ['31/03/2024', { value: evening }, 'UK_IRE'],
  ['03/31/2024', { value: evening }, 'US'],
  ['31/03/2024', { value: evening }, undefined],
  ['2024', { value: evening, dateFormat: 'YYYY' }, 'US'],
  ['21:05', { value: evening, mode: 'time' }, 'US'],
  ['21:05pm', { value: evening, mode: 'time', dateFormat: 'HH:mma' }, 'US'],
  ['', { value: 'soon' }, 'UK_IRE'],
  ['', {}, 'UK_IRE'],
])('shows "%s" for %p in %s', (shown, props, territory) => {
  draw(props, territory)
  expect(
    screen.getByTestId('dateField-TextInput', { includeHiddenElements: true }).props.value,
  ).toBe(shown)
})

test.each([
  ['dismissed', []],
  ['agreed to', ['2024-03-05T09:00:00.000Z']],
])('an optional field whose picker is %s without a turn of its wheel holds %j', (answer, held) => {
  jest.useFakeTimers({ now: new Date('2024-03-05T09:00:00Z') })
  const onChange = jest.fn()
  draw({ isOptional: true, onChange: (date) => onChange(date) })
  fireEvent.press(screen.getByTestId('dateField'))
  if (answer === 'dismissed') fireEvent(screen.getByTestId('dateDatePicker'), 'requestClose')
  else fireEvent.press(screen.getByTestId('datePickerDoneButton'))
  expect(onChange.mock.calls.flat()).toEqual(held)
  jest.useRealTimers()
})

test('an empty time field opens on the moment of the press, however long it was on screen', () => {
  jest.useFakeTimers({ now: new Date('2024-03-05T09:00:00Z') })
  const onChange = jest.fn()
  draw({ mode: 'time', onChange })
  jest.setSystemTime(new Date('2024-03-05T09:20:00Z'))
  fireEvent.press(screen.getByTestId('dateField'))
  expect(onChange.mock.calls).toEqual([['2024-03-05T09:20:00.000Z']])
  jest.useRealTimers()
})
