import { BottomSheetModal, useBottomSheet } from '@gorhom/bottom-sheet'
import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet'
import { Pressable, StyleSheet } from 'react-native'
import { useReducedMotion } from 'react-native-reanimated'

import { buildSettings } from '../../platform/buildSettings'
import { CustomBottomSheetBackdrop } from './CustomBottomSheetBackdrop'
import { SheetContent } from './SheetContent'
import type { SheetModalProps } from './types'
import { useSheet } from './useSheet'

const movement = { duration: buildSettings.IS_E2E_ENV ? 100 : 400 }

/** Lets a press close the sheet only while it rests at its first snap point. */
function GuardedBackdrop(props: BottomSheetBackdropProps) {
  const { close } = useBottomSheet()
  const press = () => {
    if (props.animatedIndex.get() === 0) close()
  }
  return (
    <CustomBottomSheetBackdrop {...props} pressBehavior="none">
      <Pressable accessible={false} onPress={press} style={styles.fill} tabIndex={-1} />
    </CustomBottomSheetBackdrop>
  )
}

/** A sheet over everything else that rests at the snap points of its caller. */
export function RegularBottomSheetModal({
  accessibilityLabel,
  children,
  ...props
}: SheetModalProps) {
  const { analyticsName, analyticsParams, onChange, ...engineProps } = props
  const { settings, report, isAtFirstSnapPoint } = useSheet('BottomSheetModal', props)
  const isMotionReduced = useReducedMotion()

  return (
    <BottomSheetModal
      {...settings}
      animateOnMount={!isMotionReduced}
      animationConfigs={movement}
      backdropComponent={GuardedBackdrop}
      enableDynamicSizing={false}
      enablePanDownToClose={isAtFirstSnapPoint}
      {...engineProps}
      onChange={report}
    >
      <SheetContent isOpen name={accessibilityLabel}>
        {children}
      </SheetContent>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
