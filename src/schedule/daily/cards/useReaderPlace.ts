import { NavigationContext } from '@react-navigation/core'
import { useContext, useLayoutEffect, useRef } from 'react'
import type { View } from 'react-native'

import { bringReaderBack } from '@/platform/screenReader'
import { countModalOpenings, isModalOpen } from '@/ui/modal/useTurn'

/**
 * Brings a screen reader back to the card whose log has ended, unless the user has moved on. When the
 * modal closes it often can't return: the card takes no presses by then, and the button for a whole
 * group is gone.
 */
export function useReaderPlace(isAwaited: boolean) {
  const card = useRef<View>(null)
  const screen = useContext(NavigationContext)
  const openingsBefore = useRef<number>(undefined)
  useLayoutEffect(() => {
    if (isAwaited) {
      openingsBefore.current = countModalOpenings()
      return
    }
    const hasStayed = openingsBefore.current === countModalOpenings() && !isModalOpen()
    openingsBefore.current = undefined
    if (hasStayed && screen?.isFocused() && card.current) bringReaderBack(card.current)
  }, [isAwaited, screen])
  return card
}
