import { ShowToast } from './showToast'
import { getToast } from './toastOverlay'

test('a message that follows another one stays as long as any', () => {
  jest.useFakeTimers()
  ShowToast('SUCCESS_CUSTOM', 'first')
  jest.advanceTimersByTime(4400)
  ShowToast('SUCCESS_CUSTOM', 'second')
  jest.advanceTimersByTime(4400)
  expect(getToast()?.text).toBe('second')
  jest.advanceTimersByTime(100)
  expect(getToast()).toBeUndefined()
})
