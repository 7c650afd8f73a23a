import { useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

/** The width of a view: 0 at first, and kept while its screen is hidden and measures nothing. */
export function useWidth() {
  const [width, setWidth] = useState(0)
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width > 0) setWidth(layout.width)
  }
  return { width, onLayout }
}
