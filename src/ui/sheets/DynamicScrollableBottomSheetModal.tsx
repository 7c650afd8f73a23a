import { ModalSheet } from './ModalSheet'
import { ScrolledContent } from './ScrolledContent'
import type { Scrollable, SheetModalProps } from './types'

/** A sheet over everything else that is as high as its content, which scrolls when too high. */
export const DynamicScrollableBottomSheetModal = ({
  initialSnapPoints,
  contentContainerStyle,
  children,
  ...props
}: Scrollable<SheetModalProps>) => (
  // Its events are named as those of a sheet in place: reports are filed under these names.
  <ModalSheet eventWord="BottomSheet" snapPoints={initialSnapPoints} {...props}>
    <ScrolledContent contentContainerStyle={contentContainerStyle}>{children}</ScrolledContent>
  </ModalSheet>
)
