import type { PropsWithChildren, ReactNode } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { cardFrame } from '@/ui/cards/cardFrame'
import { Spacing } from '@/ui/theme/spacing'

type Props = PropsWithChildren<{
  /** Stands at the right, and tells what a press does. */
  sign?: ReactNode
  /** Without it the row is no button. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}>

/** A card in a list of medications, appointments or cycles. */
export function CareRow({ sign, onPress, style, children }: Props) {
  const content = (
    <>
      <View style={styles.lines}>{children}</View>
      {sign}
    </>
  )
  return onPress ? (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={[styles.row, style]}>
      {content}
    </TouchableOpacity>
  ) : (
    <View style={[styles.row, style]}>{content}</View>
  )
}

const styles = StyleSheet.create({
  row: {
    ...cardFrame.card,
    padding: Spacing.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s,
  },
  lines: { flex: 1, gap: 2 },
})
