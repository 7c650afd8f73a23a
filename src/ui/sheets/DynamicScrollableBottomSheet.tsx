import { InPlaceSheet } from './InPlaceSheet'
import { ScrolledContent } from './ScrolledContent'
import type { Scrollable, SheetProps } from './types'

/** A sheet of a screen that is as high as its content, which scrolls when it is too high. */
export const DynamicScrollableBottomSheet = ({
  initialSnapPoints,
  contentContainerStyle,
  children,
  ...props
}: Scrollable<SheetProps>) => (
  <InPlaceSheet snapPoints={initialSnapPoints} {...props}>
    <ScrolledContent contentContainerStyle={contentContainerStyle}>{children}</ScrolledContent>
  </InPlaceSheet>
)
