import { useEffect, useEffectEvent } from 'react'

import type { UseDialogKeys } from './types'

const FOCUSABLE = 'a[href], button, input, textarea, select, [tabindex]'

/** Keeps the Tab key among the dialog's controls: after the last comes the first. */
function turnAround(event: KeyboardEvent, dialog: HTMLElement) {
  const controls = [...dialog.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    ({ tabIndex }) => tabIndex >= 0,
  )
  const [first, last] = [controls.at(0), controls.at(-1)]
  const leaving = event.shiftKey ? [dialog, first] : [last]
  if (!leaving.some((control) => control === document.activeElement)) return
  event.preventDefault()
  const next = event.shiftKey ? last : first
  next?.focus()
}

/** Also takes the keyboard's focus into the dialog, and back to where it came from. */
export const useDialogKeys: UseDialogKeys = (dialog, isOpen, close) => {
  const press = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === 'Escape') close()
    if (event.key === 'Tab') turnAround(event, event.currentTarget as HTMLElement)
  })

  useEffect(() => {
    const element = dialog.current as unknown as HTMLElement
    element.toggleAttribute('inert', !isOpen)
    if (!isOpen) return

    const opener = document.activeElement as HTMLElement | null
    // The dialog may still be on its way in, from where the browser would scroll to it.
    const takeFocus = () => element.focus({ preventScroll: true })
    const onKeyDown = (event: KeyboardEvent) => press(event)
    const onFocusOut = (event: FocusEvent) => {
      if (!event.relatedTarget) takeFocus()
    }
    element.addEventListener('keydown', onKeyDown)
    element.addEventListener('focusout', onFocusOut)
    takeFocus()

    return () => {
      element.removeEventListener('keydown', onKeyDown)
      element.removeEventListener('focusout', onFocusOut)
      const focused = document.activeElement
      const isFocusFree = focused === document.body || element.contains(focused)
      if (isFocusFree) opener?.focus({ preventScroll: true })
    }
  }, [dialog, isOpen])
}
