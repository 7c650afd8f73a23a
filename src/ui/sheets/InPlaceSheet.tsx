import BottomSheet from '@gorhom/bottom-sheet'

import { SheetContent } from './SheetContent'
import type { SheetProps } from './types'
import { useSheet } from './useSheet'

const CLOSED = -1

/** A sheet of a screen, closed until its caller moves it to a snap point. */
export function InPlaceSheet({ accessibilityLabel, children, ...props }: SheetProps) {
  const { analyticsName, analyticsParams, onChange, ...engineProps } = props
  const { settings, report, isOpen } = useSheet('BottomSheet', props)

  return (
    <BottomSheet
      {...settings}
      enablePanDownToClose
      index={CLOSED}
      {...engineProps}
      onChange={report}
    >
      <SheetContent isOpen={isOpen} name={accessibilityLabel}>
        {children}
      </SheetContent>
    </BottomSheet>
  )
}
