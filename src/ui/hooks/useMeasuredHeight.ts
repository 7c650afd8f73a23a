import { useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

/** The height of the view that was given the handler; 0 until it was measured. */
export function useMeasuredHeight() {
  const [height, setHeight] = useState(0)
  const measure = (event: LayoutChangeEvent) => setHeight(event.nativeEvent.layout.height)
  return [height, measure] as const
}
