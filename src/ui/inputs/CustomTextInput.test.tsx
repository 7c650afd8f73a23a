import { configureStore } from '@reduxjs/toolkit'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { localisationReducer } from '@/i18n/reducer'
import { CustomTextInput } from './CustomTextInput'

test.each([
  ['AB', 'AB'],
  ['', ''],
  [undefined, 'ab'],
])('a transform that gives %p hands on %p', (result, handedOn) => {
  const onChangeText = jest.fn()
  render(
    <Provider store={configureStore({ reducer: { localisation: localisationReducer } })}>
      <CustomTextInput onChangeText={onChangeText} testID="field" transform={() => result} />
    </Provider>,
  )
  fireEvent.changeText(screen.getByTestId('field'), 'ab')
  expect(onChangeText.mock.calls).toEqual([[handedOn]])
})
