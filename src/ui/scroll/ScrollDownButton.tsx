import ArrowDown from 'lucide-react-native/icons/arrow-down'
import { StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'

import { RoundButton } from '../buttons/RoundButton'
import { rem } from '../theme/units'

type Props = { onPress: () => void; style?: StyleProp<ViewStyle> }

export const ScrollDownButton = ({ onPress, style }: Props) => (
  <Animated.View entering={FadeIn} exiting={FadeOut} style={[styles.place, style]}>
    <RoundButton
      Icon={ArrowDown}
      label="app.common.accessibility.scrollDown"
      color="primary_purple"
      onPress={onPress}
      size={rem(32)}
    />
  </Animated.View>
)

const styles = StyleSheet.create({
  // At the edge, where it covers the fewest words.
  place: { position: 'absolute', right: 0, bottom: rem(4) },
})
