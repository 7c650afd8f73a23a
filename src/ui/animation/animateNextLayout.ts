import { LayoutAnimation, Platform } from 'react-native'

/** Lets the next change of a layout glide, where the phone does that well. */
export function animateNextLayout() {
  if (Platform.OS === 'ios') {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
  }
}
