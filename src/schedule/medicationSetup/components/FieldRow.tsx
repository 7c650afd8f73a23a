import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Spacing } from '@/ui/theme/spacing'

type Props = {
  left: ReactNode
  right: ReactNode
  /** Without it the two share the row equally. */
  rightWidth?: number
}

/** Two fields side by side. */
export const FieldRow = ({ left, right, rightWidth }: Props) => (
  <View style={styles.row}>
    <View style={styles.share}>{left}</View>
    <View style={rightWidth ? { width: rightWidth } : styles.share}>{right}</View>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.s },
  share: { flex: 1 },
})
