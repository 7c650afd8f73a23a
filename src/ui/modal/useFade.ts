import { useEffect, useState } from 'react'
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { vrem } from '../theme/units'

/** How long a modal takes to come and to go. */
export const MODAL_FADE_TIME = 300

const distance = vrem(60)
const backdropOpacity = 0.5

/** Fades a card in as it rises, and out as it sinks; `isDrawn` is true until it is gone. */
export function useFade(isVisible: boolean, onHidden?: () => void) {
  const [isDrawn, setIsDrawn] = useState(isVisible)
  const progress = useSharedValue(0)
  if (isVisible && !isDrawn) setIsDrawn(true)

  useEffect(() => {
    const finish = () => {
      setIsDrawn(false)
      onHidden?.()
    }
    if (!isDrawn) return
    progress.set(
      withTiming(isVisible ? 1 : 0, { duration: MODAL_FADE_TIME }, (isFinished) => {
        if (isFinished && !isVisible) scheduleOnRN(finish)
      }),
    )
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only a change of visibility moves the card
  }, [isVisible])

  const cardStyle = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateY: (1 - progress.value) * distance }],
  }))
  const backdropStyle = useAnimatedStyle(() => ({ opacity: progress.value * backdropOpacity }))
  return { isDrawn, cardStyle, backdropStyle }
}
