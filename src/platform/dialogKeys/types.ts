import type { RefObject } from 'react'
import type { View } from 'react-native'

/** Gives an open dialog the keys of its platform: the one that goes back closes it. */
export type UseDialogKeys = (
  dialog: RefObject<View | null>,
  isOpen: boolean,
  close: () => void,
) => void
