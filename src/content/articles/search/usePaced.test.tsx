import { act, renderHook } from '@testing-library/react-native'

import { usePaced } from './usePaced'

test('the first change is taken at once, and of those that follow it quickly only the last', () => {
  jest.useFakeTimers()
  const { result, rerender } = renderHook((text: string) => usePaced(text, 400), {
    initialProps: '',
  })
  const shown = ['p', 'pa', 'pai', 'pain'].map((text) => {
    rerender(text)
    act(() => jest.advanceTimersByTime(110))
    return result.current
  })
  expect(shown).toEqual(['p', 'p', 'p', 'pain'])
})
