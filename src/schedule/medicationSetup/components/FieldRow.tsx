import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { useIsLargeText } from '@/ui/text/useIsLargeText'
import { Spacing } from '@/ui/theme/spacing'

type Props = {
  left: ReactNode
  right: ReactNode
  /** Without it the two share the row equally. */
  rightWidth?: number
}

/** Two fields side by side; large text would cut a unit or a date there, and gets a row for each. */
export function FieldRow({ left, right, rightWidth }: Props) {
  const isRow = !useIsLargeText()
  return (
    <View style={isRow && styles.row}>
      <View style={isRow && styles.share}>{left}</View>
      <View style={isRow && (rightWidth ? { width: rightWidth } : styles.share)}>{right}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.s },
  share: { flex: 1 },
})
