import { act, renderHook } from '@testing-library/react-native'
import { reloadAppAsync } from 'expo'
import { AppState } from 'react-native'
import type { AppStateStatus } from 'react-native'

import { getTimezone } from '@/platform/device'
import { useAppState } from './useAppState'

jest.mock('expo', () => ({ reloadAppAsync: jest.fn(async () => {}) }))
jest.mock('@/platform/device', () => ({ getTimezone: jest.fn(() => 'Europe/London') }))

const tellAll = (appState: AppStateStatus) =>
  act(async () => {
    const listeners = jest.mocked(AppState.addEventListener).mock.calls
    listeners.forEach(([, listener]) => listener(appState))
  })

beforeEach(() => jest.useFakeTimers())

test('an app that comes back in another zone starts anew, once, before it does anything', async () => {
  const { result } = renderHook(() => [useAppState(), useAppState()])
  await tellAll('background')
  expect(result.current).toEqual(['background', 'background'])
  await tellAll('active')
  expect(result.current).toEqual(['active', 'active'])
  expect(reloadAppAsync).not.toHaveBeenCalled()

  await tellAll('background')
  jest.mocked(getTimezone).mockReturnValue('America/New_York')
  await tellAll('active')
  expect(result.current).toEqual(['background', 'background'])
  expect(reloadAppAsync).toHaveBeenCalledTimes(1)

  // The phone could not restart the app, which then goes on as it is.
  await act(() => jest.advanceTimersByTimeAsync(5000))
  expect(result.current).toEqual(['active', 'active'])
})
