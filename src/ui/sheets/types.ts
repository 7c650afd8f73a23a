import type BottomSheet from '@gorhom/bottom-sheet'
import type {
  BottomSheetModal,
  BottomSheetModalProps,
  BottomSheetProps,
} from '@gorhom/bottom-sheet'
import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

import type { SheetReports } from './useSheet'

type Common = SheetReports & {
  children: ReactNode
  /** What a screen reader calls the sheet. */
  accessibilityLabel?: string
}

export type SheetProps = Omit<BottomSheetProps, keyof Common> &
  Common & {
    /** Opens the sheet with `snapToIndex` and closes it with `close`. */
    ref?: Ref<BottomSheet>
  }

export type SheetModalProps = Omit<BottomSheetModalProps, keyof Common> &
  Common & {
    /** Opens the sheet with `present` and closes it with `close`. */
    ref?: Ref<BottomSheetModal>
  }

export type Dynamic<Props> = Props & {
  /** Where the sheet may rest besides the height of its content. */
  initialSnapPoints?: (number | string)[]
}

export type Scrollable<Props> = Dynamic<Props> & { contentContainerStyle?: StyleProp<ViewStyle> }
