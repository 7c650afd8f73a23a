import { NavigationContext } from '@react-navigation/core'
import { useContext, useLayoutEffect, useRef } from 'react'
import type { View } from 'react-native'

import { bringReaderBack } from '@/platform/screenReader'
import { isModalOpen } from '@/ui/modal/useTurn'

/**
 * Brings a screen reader back to the card whose log has ended. When the modal closes it often can't
 * return: the card takes no presses by then, and the button for a whole group is gone.
 */
export function useReaderPlace(isAwaited: boolean) {
  const card = useRef<View>(null)
  const screen = useContext(NavigationContext)
  const wasAwaited = useRef(false)
  useLayoutEffect(() => {
    const hasEnded = wasAwaited.current && !isAwaited
    wasAwaited.current = isAwaited
    const isInFront = screen?.isFocused() && !isModalOpen()
    if (hasEnded && isInFront && card.current) bringReaderBack(card.current)
  }, [isAwaited, screen])
  return card
}
