import { useCallback, useLayoutEffect, useRef } from 'react'
import type { FlatList } from 'react-native'
import {
  ReduceMotion,
  useAnimatedScrollHandler,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { useLatestCallback } from '@/ui/hooks/useLatestCallback'
import { CALENDAR_ITEM_WIDTH, TODAY_SCROLL_POSITION } from '../geometry'

const SETTLING_TIME = 150

export function isSamePlace(one: number, other: number) {
  'worklet'
  return Math.abs(one - other) < 1
}

/**
 * The scrolling of a strip. A swipe tells its day once the strip has rested a moment; the days
 * that pass while the strip is being sent somewhere are nobody's choice.
 */
export function useStripScroll(onSwipedTo: (index: number) => void) {
  const list = useRef<FlatList>(null)
  const scrollAnim = useSharedValue(TODAY_SCROLL_POSITION)
  const destination = useSharedValue<number | null>(null)
  const isHeld = useSharedValue(false)
  const settling = useSharedValue(0)

  const scrollToIndex = useCallback(
    (index: number, animated: boolean) => {
      const offset = CALENDAR_ITEM_WIDTH * index
      destination.set(isSamePlace(offset, scrollAnim.get()) ? null : offset)
      list.current?.scrollToOffset({ offset, animated })
    },
    [destination, scrollAnim],
  )

  // Browsers don't know `contentOffset`.
  useLayoutEffect(() => {
    list.current?.scrollToOffset({ offset: TODAY_SCROLL_POSITION, animated: false })
  }, [])

  const onRest = useLatestCallback(() => {
    if (isHeld.get()) return
    const unreached = destination.get()
    const index = Math.round((unreached ?? scrollAnim.get()) / CALENDAR_ITEM_WIDTH)
    if (!isSamePlace(CALENDAR_ITEM_WIDTH * index, scrollAnim.get())) scrollToIndex(index, true)
    if (unreached === null) onSwipedTo(index)
  })

  // The same at each draw, or the handler below would be registered anew.
  const awaitRest = useCallback(() => {
    'worklet'
    const done = withTiming(0, { duration: 0 }, (hasRested) => {
      if (hasRested) scheduleOnRN(onRest)
    })
    // Where motion is reduced, the strip would run back as soon as a swipe begins.
    settling.set(withDelay(SETTLING_TIME, done, ReduceMotion.Never))
  }, [onRest, settling])

  const onScroll = useAnimatedScrollHandler({
    onScroll: ({ contentOffset: { x }, layoutMeasurement }) => {
      // In a browser, a strip that another screen has just hidden seems to be at its very end.
      if (layoutMeasurement?.width === 0) return
      scrollAnim.set(x)
      const offset = destination.get()
      if (offset !== null && isSamePlace(x, offset)) destination.set(null)
      awaitRest()
    },
    onBeginDrag: () => {
      isHeld.set(true)
      destination.set(null)
    },
    onEndDrag: () => {
      isHeld.set(false)
      awaitRest()
    },
  })

  return { list, scrollAnim, onScroll, scrollToIndex }
}
