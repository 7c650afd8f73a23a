import type { ViewStyle } from 'react-native'

export const elevationShadowStyle = (elevation: number, shadowColor: string): ViewStyle => ({
  elevation,
  shadowColor,
  shadowOffset: { width: 0, height: 0.8 * elevation },
  shadowOpacity: 0.3,
  shadowRadius: 0.6 * elevation,
})
