import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'

import { trackMixpanelEvent } from '@/core/analytics/actions'
import { useSheet } from './useSheet'
import type { EventWord, SheetReports } from './useSheet'

const area = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 44, bottom: 0, left: 0, right: 0 },
}

function followSheet(eventWord: EventWord, reports: SheetReports) {
  const events: unknown[] = []
  const store = configureStore({
    reducer: (state = null, action) => {
      if (trackMixpanelEvent.match(action)) events.push(action.payload)
      return state
    },
  })
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={area}>{children}</SafeAreaProvider>
    </Provider>
  )
  const { result } = renderHook(() => useSheet(eventWord, reports), { wrapper })
  const moveTo = (index: number) => act(() => result.current.report(index, 0, 0))
  return { events, moveTo }
}

test('a named sheet tells of every snap point it reaches, and of its closing', () => {
  const analyticsParams = { source: 'profile' }
  const { events, moveTo } = followSheet('BottomSheetModal', {
    analyticsName: 'units',
    analyticsParams,
  })
  for (const index of [0, 1, -1]) moveTo(index)
  expect(events).toEqual([
    { eventName: 'unitsBottomSheetModalOpen', properties: analyticsParams },
    { eventName: 'unitsBottomSheetModalOpen', properties: analyticsParams },
    { eventName: 'unitsBottomSheetModalClose', properties: analyticsParams },
  ])
})

test('a sheet without a name tells its caller only', () => {
  const onChange = jest.fn()
  const { events, moveTo } = followSheet('BottomSheet', { onChange })
  moveTo(0)
  expect(onChange).toHaveBeenCalledWith(0, 0, 0)
  expect(events).toEqual([])
})
