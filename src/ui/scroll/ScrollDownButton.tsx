import ArrowDown from 'lucide-react-native/icons/arrow-down'
import { StyleSheet } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'

import { RoundButton } from '../buttons/RoundButton'
import { rem } from '../theme/units'

export const ScrollDownButton = ({ onPress }: { onPress: () => void }) => (
  <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.place}>
    <RoundButton
      Icon={ArrowDown}
      label="app.common.accessibility.scrollDown"
      color="primary_purple"
      onPress={onPress}
      size={rem(40)}
    />
  </Animated.View>
)

const styles = StyleSheet.create({
  place: { position: 'absolute', right: rem(10), bottom: rem(10) },
})
