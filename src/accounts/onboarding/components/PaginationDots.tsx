import { StyleSheet, View } from 'react-native'

import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'

type Props = { amount: number; currentItem: number }

/** One dot a page; the current one is a pill. */
export const PaginationDots = ({ amount, currentItem }: Props) => (
  <View style={styles.row}>
    {Array.from({ length: amount }, (_, index) => (
      <View key={index} style={[styles.dot, index === currentItem && styles.activeDot]} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  dot: {
    width: rem(9),
    height: rem(9),
    marginHorizontal: rem(3),
    backgroundColor: appColors.primary_white,
    borderRadius: rem(5),
  },
  activeDot: { width: rem(24), backgroundColor: appColors.primary_purple },
})
