import { AccessibilityInfo } from 'react-native'
import type { HostInstance } from 'react-native'

/** Longer than what comes new slides: out of sight, a reader would pass it over. */
const ARRIVAL = 400

/** Has a text read out that came by itself, once the reader has finished with the press before it. */
export const announce = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })

/** Puts the reader on a control. A phone doesn't tell where it has been moved to meanwhile. */
export const bringReaderBack = (control: HostInstance) =>
  AccessibilityInfo.sendAccessibilityEvent(control, 'focus')

/** Has a modal read from its title on: it would begin at the button in its corner. */
export const readFromTitle = (title: HostInstance) =>
  AccessibilityInfo.sendAccessibilityEvent(title, 'focus')

/** The same for a title that is only being drawn. Returns the way to call it off. */
export function readFromNewTitle(title: HostInstance) {
  const arrival = setTimeout(readFromTitle, ARRIVAL, title)
  return () => clearTimeout(arrival)
}
