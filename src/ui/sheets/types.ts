import type { BottomSheetModal, BottomSheetModalProps } from '@gorhom/bottom-sheet'
import type { ReactNode, Ref } from 'react'

import type { SheetReports } from './useSheet'

type Common = SheetReports & {
  children: ReactNode
  /** What a screen reader calls the sheet. */
  accessibilityLabel?: string
}

export type SheetModalProps = Omit<BottomSheetModalProps, keyof Common> &
  Common & {
    /** Opens the sheet with `present` and closes it with `close`. */
    ref?: Ref<BottomSheetModal>
  }
