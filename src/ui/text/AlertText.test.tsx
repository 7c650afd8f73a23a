import { configureStore } from '@reduxjs/toolkit'
import { render, screen } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { Provider } from 'react-redux'

import { localisationReducer } from '@/i18n/reducer'
import { FieldError } from '../inputs/FieldError'

test('an error below a field is read out as it comes and as it changes, and never again', () => {
  const spoken = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear()
  const store = configureStore({ reducer: { localisation: localisationReducer } })
  const field = (error?: string) => (
    <Provider store={store}>
      <FieldError error={error} />
    </Provider>
  )
  render(field())
  for (const error of ['Too long', 'Too long', 'app.general.errors.required'])
    screen.rerender(field(error))

  expect(spoken.mock.calls.map(([text]) => text)).toEqual(['Too long', 'Required'])
})
