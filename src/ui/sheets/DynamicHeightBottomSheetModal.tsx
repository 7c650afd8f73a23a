import { BottomSheetView } from '@gorhom/bottom-sheet'

import { ModalSheet } from './ModalSheet'
import type { Dynamic, SheetModalProps } from './types'

/** A sheet over everything else that is as high as its content. */
export const DynamicHeightBottomSheetModal = ({
  initialSnapPoints,
  children,
  ...props
}: Dynamic<SheetModalProps>) => (
  <ModalSheet eventWord="BottomSheetModal" snapPoints={initialSnapPoints} {...props}>
    <BottomSheetView>{children}</BottomSheetView>
  </ModalSheet>
)
