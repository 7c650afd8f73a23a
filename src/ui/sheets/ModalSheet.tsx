import { BottomSheetModal, useBottomSheet } from '@gorhom/bottom-sheet'
import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet'
import type { PropsWithChildren } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { CustomBottomSheetBackdrop } from './CustomBottomSheetBackdrop'
import { SheetContent } from './SheetContent'
import type { SheetModalProps } from './types'
import { useSheet } from './useSheet'
import type { EventWord } from './useSheet'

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

/** Hides the app behind it from screen readers, which only look past neighbours. */
const Layer = ({ children }: PropsWithChildren) => (
  <View accessibilityViewIsModal pointerEvents="box-none" style={StyleSheet.absoluteFill}>
    {children}
  </View>
)

type Props = SheetModalProps & {
  eventWord: EventWord
  /** A sheet that moves, or rests higher up, stays open under a stray touch. */
  isGuarded?: boolean
}

/** A sheet over everything else, which exists from `present` until it is closed. */
export function ModalSheet({
  eventWord,
  isGuarded = false,
  accessibilityLabel,
  children,
  ...props
}: Props) {
  const { analyticsName, analyticsParams, onChange, ...engineProps } = props
  const { settings, report, isAtFirstSnapPoint, hasRisen } = useSheet(eventWord, props)

  return (
    <BottomSheetModal
      {...settings}
      backdropComponent={isGuarded ? GuardedBackdrop : CustomBottomSheetBackdrop}
      containerComponent={Layer}
      enablePanDownToClose={isAtFirstSnapPoint || !isGuarded}
      {...engineProps}
      onChange={report}
    >
      <SheetContent hasRisen={hasRisen} isOpen name={accessibilityLabel}>
        {children}
      </SheetContent>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
