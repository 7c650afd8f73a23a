import { AccessibilityInfo } from 'react-native'

/** Has a text read out that came by itself, once the reader has finished with the press before it. */
export const announce = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })
