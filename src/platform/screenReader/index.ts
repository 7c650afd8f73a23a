import { AccessibilityInfo } from 'react-native'
import type { HostInstance } from 'react-native'

/** Has a text read out that came by itself, once the reader has finished with the press before it. */
export const announce = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })

/** Puts the reader on a control. A phone doesn't tell where it has been moved to meanwhile. */
export const bringReaderBack = (control: HostInstance) =>
  AccessibilityInfo.sendAccessibilityEvent(control, 'focus')

/** Has a modal read from its title on: it would begin at the button in its corner. */
export const readFromTitle = (title: HostInstance) =>
  AccessibilityInfo.sendAccessibilityEvent(title, 'focus')
