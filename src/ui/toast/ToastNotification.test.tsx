import { configureStore } from '@reduxjs/toolkit'
import { act, render, screen } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { Provider } from 'react-redux'

import { clearToastNotification, createInfoAction } from '@/core/errors/actions'
import { errorReducer } from '@/core/errors/reducer'
import { localisationReducer } from '@/i18n/reducer'
import { ShowToast } from './showToast'
import { ToastNotification } from './ToastNotification'

const [first, second] = ['app.general.save', 'app.general.done'] as const

function showToasts() {
  jest.useFakeTimers()
  const store = configureStore({
    reducer: { error: errorReducer, localisation: localisationReducer },
  })
  const places = (isModalOpen: boolean) => (
    <Provider store={store}>
      <ToastNotification />
      {isModalOpen && <ToastNotification />}
    </Provider>
  )
  render(places(false))
  return {
    tell: (text: typeof first | typeof second) =>
      act(() => void store.dispatch(createInfoAction(text))),
    settle: () => act(() => void store.dispatch(clearToastNotification())),
    openModal: () => screen.rerender(places(true)),
    pass: (time: number) => act(() => jest.advanceTimersByTime(time)),
  }
}

test('a message that follows another one stays as long as any', () => {
  const { tell, pass } = showToasts()
  tell(first)
  pass(4400)
  tell(second)
  pass(4400)
  expect(screen.getByText('Done')).toBeOnTheScreen()
  pass(100)
  expect(screen.queryByText('Done')).toBeNull()
})

test('a message that comes again stays as long as any, also after another one took its place', () => {
  const { tell, pass } = showToasts()
  tell(first)
  pass(4400)
  tell(first)
  pass(4400)
  expect(screen.getByText('Save')).toBeOnTheScreen()

  act(() => ShowToast('SUCCESS_CUSTOM', second))
  tell(first)
  expect(screen.getByText('Save')).toBeOnTheScreen()
})

test('a message goes as soon as what it told of is over, and takes no other one along', () => {
  const { tell, settle } = showToasts()
  tell(first)
  settle()
  expect(screen.queryByText('Save')).toBeNull()

  tell(first)
  act(() => ShowToast('SUCCESS_CUSTOM', second))
  settle()
  expect(screen.getByText('Done')).toBeOnTheScreen()
})

test('a message whose place another one took does not return with the next modal', () => {
  const { tell, openModal } = showToasts()
  tell(first)
  act(() => ShowToast('SUCCESS_CUSTOM', second))
  openModal()
  expect(screen.getByText('Done')).toBeOnTheScreen()
})

test('a modal that opens over a message shows it for the rest of its time', () => {
  const { tell, openModal, pass } = showToasts()
  tell(first)
  pass(4000)
  openModal()
  expect(screen.getByText('Save')).toBeOnTheScreen()
  pass(500)
  expect(screen.queryByText('Save')).toBeNull()
})

test('a message is read out once, also where a modal opens over it', () => {
  const spoken = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear()
  const { tell, openModal } = showToasts()
  tell(first)
  openModal()
  expect(spoken.mock.calls.map(([text]) => text)).toEqual(['Save'])
})
