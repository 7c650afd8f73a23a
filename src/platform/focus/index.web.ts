import type { View } from 'react-native'

/** Moves on to the next text field of the form. */
export function focusNextField() {
  const current = document.activeElement
  if (!(current instanceof HTMLInputElement) || !current.form) return
  const fields = [...current.form.elements].filter((one) => one instanceof HTMLInputElement)
  fields[fields.indexOf(current) + 1]?.focus()
}

export const bringIntoView = (view: View | null) =>
  (view as HTMLElement | null)?.scrollIntoView({ block: 'nearest' })
