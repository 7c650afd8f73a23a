import { createContext, use, useCallback } from 'react'
import type { RefObject } from 'react'
import type { FlatList, HostInstance, ScrollView, View } from 'react-native'

export type SeenArea = {
  scroll: RefObject<ScrollView | FlatList | null>
  /** How much of its upper and lower end is to be kept clear, as something floats there. */
  getCovered: () => { top: number; bottom: number }
}

export const SeenAreaContext = createContext<SeenArea | null>(null)

/**
 * Scrolls to the start of a part. If all of it is wanted, scrolls only as far as its end, and never
 * past its start.
 */
export function useBringIntoSight() {
  const area = use(SeenAreaContext)
  return useCallback(
    (part: View | null, wanted: 'start' | 'all') => {
      // Can be measured like any view, and scrolled like a scroll view.
      const frame = area?.scroll.current?.getNativeScrollRef() as (HostInstance & ScrollView) | null
      if (!area || !frame || !part) return
      const covered = area.getCovered()
      const seen = frame.getBoundingClientRect()
      const { top, bottom } = part.getBoundingClientRect()
      const toStart = top - seen.top - covered.top
      const toEnd = bottom - seen.bottom + covered.bottom
      const way = wanted === 'start' ? toStart : Math.max(0, Math.min(toStart, toEnd))
      if (way) frame.scrollTo({ y: Math.max(0, frame.scrollTop + way) })
    },
    [area],
  )
}
