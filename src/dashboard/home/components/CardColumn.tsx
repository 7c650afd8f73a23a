import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import { sideDashboardPadding } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

/** Cards below one another, between the margins of the home screen. */
export const CardColumn = ({ children }: PropsWithChildren) => (
  <View style={styles.column}>{children}</View>
)

const styles = StyleSheet.create({
  column: { gap: rem(12), paddingHorizontal: sideDashboardPadding },
})
