import type { HostInstance } from 'react-native'

/** A browser reads out what has the role of an alert. */
export const announce: (text: string) => void = () => {}

/** A browser's reader is where the keyboard is, and first says the name of the modal. */
export function readFromTitle(title: HostInstance) {
  const heading = title as unknown as HTMLElement
  heading.closest('[aria-modal]')?.setAttribute('aria-label', heading.innerText)
  heading.tabIndex = -1
  heading.style.outline = 'none'
  heading.focus({ preventScroll: true })
}
