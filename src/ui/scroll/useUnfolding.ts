import { useEffect, useRef } from 'react'
import type { View } from 'react-native'

import { useStepShield } from '../touch/useStepShield'
import { useBringIntoSight } from './useBringIntoSight'

/** For a view that unfolds in place and takes the returned ref: it is scrolled into sight. */
export function useUnfolding(isOpen: boolean) {
  const part = useRef<View>(null)
  const bringIntoSight = useBringIntoSight()
  useStepShield(isOpen)
  useEffect(() => {
    if (isOpen) bringIntoSight(part.current, 'all')
  }, [bringIntoSight, isOpen])
  return part
}
