import { useRef, useState } from 'react'
import type { RefObject } from 'react'
import type { ScrollView, ScrollViewProps } from 'react-native'

import { rem } from '../theme/units'
import { shieldFinger } from '../touch/hastyPresses'

const NEAR_END = rem(4)

/** Tells whether a scroll view has more below. Its sizes tell that before anything has scrolled. */
export function useScrollIndicator(given?: RefObject<ScrollView | null>) {
  const own = useRef<ScrollView>(null)
  const scrollView = given ?? own
  const measures = useRef({ offset: 0, content: 0, visible: Infinity })
  const [isMoreBelow, setIsMoreBelow] = useState(false)

  function measure(change: Partial<typeof measures.current>) {
    const { offset, content, visible } = Object.assign(measures.current, change)
    setIsMoreBelow(offset < content - visible - NEAR_END)
  }
  const scrollHandlers: ScrollViewProps = {
    onScroll: ({ nativeEvent }) => measure({ offset: Math.max(nativeEvent.contentOffset.y, 0) }),
    onContentSizeChange: (_, content) => measure({ content }),
    onLayout: ({ nativeEvent }) => measure({ visible: nativeEvent.layout.height }),
    scrollEventThrottle: 16,
  }
  const scrollToEnd = () => {
    shieldFinger()
    scrollView.current?.scrollToEnd()
  }

  return { scrollView, scrollHandlers, scrollToEnd, isMoreBelow }
}
