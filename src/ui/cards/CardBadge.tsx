import type { LucideIcon } from 'lucide-react-native'
import { StyleSheet, View } from 'react-native'

import { PulsatingDot } from '../animation/PulsatingDot'
import { appColors } from '../theme/colors'
import type { AppColor } from '../theme/colors'
import { rem } from '../theme/units'

/** The dot tells that something waits for the user. */
export type BadgeDetails = { tint?: AppColor; hasDot?: boolean; testID?: string }

type Props = BadgeDetails & { Icon: LucideIcon }

/** The picture at the start of a card's row. */
export const CardBadge = ({ Icon, tint = 'background_plum_1', hasDot, testID }: Props) => (
  <View aria-hidden style={[styles.disc, { backgroundColor: appColors[tint] }]} testID={testID}>
    <Icon color={appColors.primary_purple} size={rem(20)} />
    {hasDot && <PulsatingDot customStyles={styles.dot} />}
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
  dot: { position: 'absolute', top: -rem(4), right: rem(2) },
})
