import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { setModal } from './actions'
import { modalsReducer } from './reducer'
import { useQueuedModal } from './useQueuedModal'

const ID = 'DELETE_SYMPTOM_MODAL'

function show() {
  const store = configureStore({ reducer: modalsReducer })
  store.dispatch(setModal(ID))
  const { result, unmount } = renderHook(() => useQueuedModal(ID), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  return { result, unmount, queue: () => store.getState().modalsList }
}

test('only the first answer is acted on, once the modal has faded and left the queue', () => {
  const { result, queue } = show()
  const followed: unknown[] = []
  act(() => result.current.closeThen(() => followed.push(['first', queue()])))
  act(() => result.current.closeThen(() => followed.push(['second', queue()])))
  expect(followed).toEqual([])

  act(() => result.current.frame.onModalHide())
  expect(followed).toEqual([['first', []]])
})

test.each([
  { isAnswered: false, left: [ID] },
  { isAnswered: true, left: [] },
])(
  'pushed aside by a more urgent modal, it returns only if unanswered: %j',
  ({ isAnswered, left }) => {
    const { result, unmount, queue } = show()
    if (isAnswered) act(() => result.current.close())
    unmount()
    expect(queue()).toEqual(left)
  },
)
