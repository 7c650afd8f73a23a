import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, Platform } from 'react-native'

type Glide = {
  duration?: number
  easing?: (time: number) => number
  /** Moves on the phone's animation thread, which can do opacities and transforms only. */
  isNative?: boolean
  /** Not called for a target that another one replaced on the way. */
  onArrival?: () => void
}

/**
 * A value for an `Animated.View` that glides to each new target. The navigators bring all it
 * needs, so the first screens move without waiting for the animation library.
 */
export function useGlide(
  target: number,
  { duration = 300, easing, isNative = false, onArrival }: Glide = {},
) {
  const [value] = useState(() => new Animated.Value(target))
  const lastTarget = useRef(target)

  const glideTo = useEffectEvent((toValue: number) => {
    const useNativeDriver = isNative && Platform.OS !== 'web'
    Animated.timing(value, { toValue, duration, easing, useNativeDriver }).start(({ finished }) => {
      if (finished) onArrival?.()
    })
  })

  useEffect(() => {
    if (target !== lastTarget.current) glideTo(target)
    lastTarget.current = target
  }, [target])

  return value
}
