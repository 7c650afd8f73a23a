import type { LucideIcon } from 'lucide-react-native'
import { StyleSheet, View } from 'react-native'

import { appColors } from '../theme/colors'
import type { AppColor } from '../theme/colors'
import { rem } from '../theme/units'

type Props = { Icon: LucideIcon; tint?: AppColor; testID?: string }

/** The picture at the start of a card's row. */
export const CardBadge = ({ Icon, tint = 'background_plum_1', testID }: Props) => (
  <View aria-hidden style={[styles.disc, { backgroundColor: appColors[tint] }]} testID={testID}>
    <Icon color={appColors.primary_purple} size={rem(20)} />
  </View>
)

const styles = StyleSheet.create({
  disc: {
    width: rem(36),
    height: rem(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rem(18),
  },
})
