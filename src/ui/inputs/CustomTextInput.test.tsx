import { configureStore } from '@reduxjs/toolkit'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { localisationReducer } from '@/i18n/reducer'
import { CustomTextInput } from './CustomTextInput'
import type { CustomTextInputProps } from './textInputProps'

function drawField(props: CustomTextInputProps) {
  render(
    <Provider store={configureStore({ reducer: { localisation: localisationReducer } })}>
      <CustomTextInput {...props} testID="field" />
    </Provider>,
  )
  return screen.getByTestId('field')
}

test.each([
  ['AB', 'AB'],
  ['', ''],
  [undefined, 'ab'],
])('a transform that gives %p hands on %p', (result, handedOn) => {
  const onChangeText = jest.fn()
  fireEvent.changeText(drawField({ onChangeText, transform: () => result }), 'ab')
  expect(onChangeText.mock.calls).toEqual([[handedOn]])
})

test.each([
  ['decimal-pad', '70'],
  ['number-pad', '70'],
  ['numeric', '70'],
  ['default', ' 70 '],
] as const)('a keyboard of the kind %s that gives " 70 " hands on "%s"', (keyboardType, text) => {
  const onChangeText = jest.fn()
  fireEvent.changeText(drawField({ onChangeText, keyboardType }), ' 70 ')
  expect(onChangeText.mock.calls).toEqual([[text]])
})

test('the return key, pressed twice in haste, submits once', () => {
  const onSubmitEditing = jest.fn()
  const field = drawField({ onSubmitEditing })
  fireEvent(field, 'submitEditing')
  fireEvent(field, 'submitEditing')
  expect(onSubmitEditing).toHaveBeenCalledTimes(1)
})
