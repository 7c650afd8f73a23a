import { StyleSheet, View } from 'react-native'

import { appColors } from '@/ui/theme/colors'
import { Z_INDICES } from '@/ui/theme/layers'
import { rem, vrem } from '@/ui/theme/units'
import { LINE_POSITION } from './cardStyles'

/** The gap between two rows, with the thread that strings the day together. */
export const ScheduleConnectionLine = () => <View style={styles.line} />

const styles = StyleSheet.create({
  line: {
    width: rem(1),
    height: vrem(14),
    marginLeft: LINE_POSITION + 0.5,
    backgroundColor: appColors.primary_purpleOpaque,
    zIndex: Z_INDICES.CONNECTION_LINE,
  },
})
