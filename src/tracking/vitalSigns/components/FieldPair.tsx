import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Spacing } from '@/ui/theme/spacing'

type Props = { left: ReactNode; between?: ReactNode; right: ReactNode; leftShare?: number }

/** Two fields side by side; an error under one leaves the other in its place. */
export const FieldPair = ({ left, between, right, leftShare = 0.5 }: Props) => (
  <View style={styles.pair}>
    <View style={{ flex: leftShare }}>{left}</View>
    {between}
    <View style={{ flex: 1 - leftShare }}>{right}</View>
  </View>
)

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.s },
})
