import { useDialogKeys } from '.'
import { renderHook } from '@testing-library/react-native'
import { BackHandler } from 'react-native'

test('the back key closes an open dialog in place of leaving its screen', () => {
  const leaveScreen = jest.fn(() => true)
  let listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [leaveScreen]
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener)
    return { remove: () => (listeners = listeners.filter((other) => other !== listener)) }
  })
  // Android asks the newest listener first, until one has taken the key.
  const pressBack = () =>
    [...listeners].reverse().some((listener) => listener({ type: '', timeStamp: 0 }))
  const close = jest.fn()
  const { rerender } = renderHook(
    ({ isOpen }: { isOpen: boolean }) => useDialogKeys({ current: null }, isOpen, close),
    { initialProps: { isOpen: true } },
  )

  pressBack()
  expect(close).toHaveBeenCalledTimes(1)
  expect(leaveScreen).not.toHaveBeenCalled()

  rerender({ isOpen: false })
  pressBack()
  expect(close).toHaveBeenCalledTimes(1)
  expect(leaveScreen).toHaveBeenCalledTimes(1)
})
