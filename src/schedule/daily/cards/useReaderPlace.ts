import { useLayoutEffect, useRef } from 'react'
import type { View } from 'react-native'

import { bringReaderBack } from '@/platform/screenReader'
import { isModalOpen } from '@/ui/modal/useTurn'

/**
 * Brings a screen reader back to the card whose log has ended. When the modal closes it often can't
 * return: the card takes no presses by then, and the button for a whole group is gone.
 */
export function useReaderPlace(isAwaited: boolean) {
  const card = useRef<View>(null)
  const wasAwaited = useRef(false)
  useLayoutEffect(() => {
    const hasEnded = wasAwaited.current && !isAwaited
    wasAwaited.current = isAwaited
    if (hasEnded && card.current && !isModalOpen()) bringReaderBack(card.current)
  }, [isAwaited])
  return card
}
