import { BottomSheetModal } from '@gorhom/bottom-sheet'
import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet'
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import { CustomBottomSheetBackdrop } from './CustomBottomSheetBackdrop'
import { SheetContent } from './SheetContent'
import type { SheetModalProps } from './types'
import { useSheet } from './useSheet'
import type { EventWord } from './useSheet'

const GuardedBackdrop = (props: BottomSheetBackdropProps) => (
  <CustomBottomSheetBackdrop {...props} isGuarded />
)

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
