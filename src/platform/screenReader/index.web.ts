import type { HostInstance } from 'react-native'

/** Until then, what slides in can't take the focus. */
const ARRIVAL = 100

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

/** Puts the reader on a control, unless it has found a place by itself. */
export function bringReaderBack(control: HostInstance) {
  const isLost = document.activeElement === document.body
  if (isLost) (control as unknown as HTMLElement).focus({ preventScroll: true })
}

export function readFromNewTitle(title: HostInstance) {
  readFromTitle(title)
  const { activeElement } = document
  const arrival = setTimeout(() => {
    // The user may have gone on to a field.
    if (document.activeElement === activeElement) readFromTitle(title)
  }, ARRIVAL)
  return () => clearTimeout(arrival)
}
