import type { View } from 'react-native'

/** What stands in for a pinch where there is a mouse. `x` is counted from the view's left edge. */
export type ListenToWheelZoom = (
  view: View,
  onZoom: (factor: number, x: number) => void,
) => (() => void) | undefined
