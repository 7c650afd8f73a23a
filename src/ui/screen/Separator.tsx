import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { appColors } from '../theme/colors'
import { rem } from '../theme/units'

/** The thin rule between the rows of a list or the parts of a screen. */
export const Separator = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.rule, style]} />
)

const styles = StyleSheet.create({
  rule: { width: '100%', borderTopColor: appColors.border_gray_2, borderTopWidth: rem(1) },
})
