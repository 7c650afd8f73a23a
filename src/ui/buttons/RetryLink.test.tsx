import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { loadingReducer } from '@/core/loading/reducer'
import { getActiveRequests } from '@/core/loading/selectors'
import { defineRequest } from '@/core/requests/defineRequest'
import { localisationReducer } from '@/i18n/reducer'
import { RetryLink } from './RetryLink'

const getListRequest = defineRequest<void, object>('GET_LIST_REQUEST', () => ({ url: 'list' }), {
  isWaitedFor: true,
})

test('covers nothing and is busy alone until its request ends, which is waited for elsewhere', () => {
  const store = configureStore({
    reducer: combineReducers({ loading: loadingReducer, localisation: localisationReducer }),
  })
  const send = () => store.dispatch(getListRequest())
  const end = () => act(() => store.dispatch(getListRequest.failed({ payload: undefined })))
  const waits = () => getActiveRequests(store.getState())
  const areBusy = () =>
    screen.getAllByRole('button').map(({ props }) => props.accessibilityState?.disabled)
  render(
    <Provider store={store}>
      <RetryLink onRetry={send} />
      <RetryLink onRetry={send} />
    </Provider>,
  )
  fireEvent.press(screen.getAllByRole('button')[0])
  expect(waits()).toEqual([])
  expect(areBusy()).toEqual([true, false])

  act(() => void send())
  expect(waits()).toEqual(['GET_LIST'])
  end()
  expect(waits()).toEqual([])
  end()
  expect(areBusy()).toEqual([false, false])
})
