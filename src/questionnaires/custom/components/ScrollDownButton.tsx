import ArrowDown from 'lucide-react-native/icons/arrow-down'
import { Pressable, StyleSheet } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'

import { I18n } from '@/i18n/I18n'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'

const SIZE = Math.max(rem(40), 44)

export const ScrollDownButton = ({ onPress }: { onPress: () => void }) => (
  <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.place}>
    <Pressable
      accessibilityLabel={I18n.t('app.common.accessibility.scrollDown')}
      accessibilityRole="button"
      onPress={onPress}
      style={styles.circle}
    >
      <ArrowDown color={appColors.primary_white} size={rem(24)} />
    </Pressable>
  </Animated.View>
)

const styles = StyleSheet.create({
  place: { position: 'absolute', right: rem(10), bottom: rem(10) },
  circle: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: appColors.primary_purple,
  },
})
