import BottomSheet from '@gorhom/bottom-sheet'
import { StyleSheet, View } from 'react-native'

import { SheetContent } from './SheetContent'
import type { SheetProps } from './types'
import { useSheet } from './useSheet'

const CLOSED = -1

/** A sheet of a screen, closed until its caller moves it to a snap point. */
export function InPlaceSheet({ accessibilityLabel, children, ...props }: SheetProps) {
  const { analyticsName, analyticsParams, onChange, ...engineProps } = props
  const { settings, report, hasRisen } = useSheet('BottomSheet', props)

  return (
    <View pointerEvents="box-none" style={styles.screen}>
      <BottomSheet
        {...settings}
        enablePanDownToClose
        index={CLOSED}
        {...engineProps}
        onChange={report}
      >
        <SheetContent hasRisen={hasRisen} isOpen={hasRisen} name={accessibilityLabel}>
          {children}
        </SheetContent>
      </BottomSheet>
    </View>
  )
}

// A closed sheet waits below its screen, where a tab bar may be.
const styles = StyleSheet.create({ screen: { ...StyleSheet.absoluteFill, overflow: 'hidden' } })
