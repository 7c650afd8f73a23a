import { BottomSheetView } from '@gorhom/bottom-sheet'

import { InPlaceSheet } from './InPlaceSheet'
import type { Dynamic, SheetProps } from './types'

/** A sheet of a screen that is as high as its content. */
export const DynamicHeightBottomSheet = ({
  initialSnapPoints,
  children,
  ...props
}: Dynamic<SheetProps>) => (
  <InPlaceSheet snapPoints={initialSnapPoints} {...props}>
    <BottomSheetView>{children}</BottomSheetView>
  </InPlaceSheet>
)
