import { StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'

import { I18n } from '@/i18n/I18n'
import { device } from '@/platform/device'
import { appColors } from '@/ui/theme/colors'
import { rem, vrem } from '@/ui/theme/units'

const scale = device.isTablet ? 3 : 1

/** Swings down towards the add button. */
export const HintArrow = () => (
  <View
    accessibilityLabel={I18n.t('app.common.accessibility.scheduleHintArrow')}
    accessible
    role="img"
    style={styles.arrow}
  >
    <Svg height="100%" viewBox="0 0 100 120" width="100%">
      <Path
        d="M16 4C0 40 14 66 36 62C54 58 44 36 30 48C12 66 40 112 94 108M82 97L95 108L83 118"
        fill="none"
        stroke={appColors.primary_plumOpaque}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={2.5}
      />
    </Svg>
  </View>
)

const styles = StyleSheet.create({
  arrow: {
    position: 'absolute',
    left: '45%',
    bottom: rem(32),
    width: rem(100) * scale,
    height: vrem(120) * scale,
    transform: [{ rotate: device.isTablet ? '-10deg' : '0deg' }],
  },
})
