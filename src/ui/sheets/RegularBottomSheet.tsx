import { InPlaceSheet } from './InPlaceSheet'
import type { SheetProps } from './types'

/** A sheet of a screen that rests at the snap points of its caller. */
export const RegularBottomSheet = (props: SheetProps) => (
  <InPlaceSheet enableDynamicSizing={false} {...props} />
)
