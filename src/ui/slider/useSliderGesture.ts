import { useMemo } from 'react'
import { Gesture } from 'react-native-gesture-handler'
import { useSharedValue } from 'react-native-reanimated'
import type { SharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { useLatestCallback } from '../hooks/useLatestCallback'
import { isGestureShielded } from '../touch/shieldedPlaces'

type Options = {
  /** How high above the lower end of the line the cursor stands. */
  offset: SharedValue<number>
  length: number
  cursorSize: number
  disabled: boolean
  /** A finger came down; the height is given when it met the line and took the cursor there. */
  onTouch: (offset?: number) => void
  onMove: (offset: number) => void
}

/** A touch on the line takes the cursor there; from then on the cursor follows the finger. */
export function useSliderGesture(options: Options) {
  const { offset, length, cursorSize, disabled } = options
  const touch = useLatestCallback(options.onTouch)
  const move = useLatestCallback(options.onMove)
  // A finger beside the ends of the line moves the cursor from where it stands.
  const distance = useSharedValue(0)
  const isFollowed = useSharedValue(false)

  // A new gesture would be attached anew at every move of the cursor.
  return useMemo(() => {
    return Gesture.Pan()
      .enabled(!disabled)
      .minDistance(0)
      .onBegin((finger) => {
        isFollowed.set(!isGestureShielded(finger))
        if (!isFollowed.get()) return
        const height = length + cursorSize / 2 - finger.y
        const isOnLine = height >= 0 && height <= length
        if (isOnLine) offset.set(height)
        distance.set(offset.get() - height)
        scheduleOnRN(touch, isOnLine ? height : undefined)
      })
      .onUpdate(({ y }) => {
        if (!isFollowed.get()) return
        const height = length + cursorSize / 2 - y + distance.get()
        offset.set(Math.min(Math.max(height, 0), length))
        scheduleOnRN(move, offset.get())
      })
  }, [offset, distance, isFollowed, length, cursorSize, disabled, touch, move])
}
