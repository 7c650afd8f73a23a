import { useEffect } from 'react'
import { useSharedValue, withRepeat, withSpring } from 'react-native-reanimated'
import type { WithSpringConfig } from 'react-native-reanimated'

import { buildSettings } from '@/platform/buildSettings'

/** A scale that swings between 1 and its peak for as long as it is drawn. */
export function useSwing(peak: number, spring?: WithSpringConfig) {
  const scale = useSharedValue(1)
  useEffect(() => {
    if (!buildSettings.IS_E2E_ENV) scale.set(withRepeat(withSpring(peak, spring), -1, true))
  }, [peak, scale, spring])
  return scale
}
