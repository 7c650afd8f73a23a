import { renderHook } from '@testing-library/react-native'

import { useThrottle } from './useThrottle'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('runs the first press at once, and drops the others of its window for good', () => {
  const pressed: string[] = []
  const { result, rerender } = renderHook(
    (name: string) => useThrottle(() => pressed.push(name), 700),
    { initialProps: 'first' },
  )
  result.current()
  rerender('redrawn')
  jest.advanceTimersByTime(699)
  result.current()
  jest.advanceTimersByTime(5000)
  expect(pressed).toEqual(['first'])

  result.current()
  expect(pressed).toEqual(['first', 'redrawn'])
})

test('a press that failed may be repeated at once', () => {
  const press = jest.fn(() => {
    throw new Error('No network')
  })
  const { result } = renderHook(() => useThrottle(press, 700))
  expect(() => result.current()).toThrow()
  expect(() => result.current()).toThrow()
  expect(press).toHaveBeenCalledTimes(2)
})
