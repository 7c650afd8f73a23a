import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'

import { appColors } from '../theme/colors'
import { rem } from '../theme/units'
import type { NamedBox } from './CheckBox'
import { ChoiceArea } from './ChoiceArea'

const KNOB = rem(26)
const TRAVEL = rem(20)
const MARGIN = rem(3)
const QUICKLY = { duration: 150 }

type Props = NamedBox & {
  isOn: boolean
  /** Called with what the user wants it to be; it moves only when `isOn` does. */
  onToggle: (isOn: boolean) => void
  disabled?: boolean
  testID?: string
}

/** Turns a setting on and off. Its text stands at the left, and takes presses too. */
export function Switch({ isOn, onToggle, children, ...area }: Props) {
  const color = isOn ? appColors.primary_purple : appColors.background_gray_1
  const colored = useAnimatedStyle(() => ({ backgroundColor: withTiming(color, QUICKLY) }))
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(isOn ? TRAVEL : 0, QUICKLY) }],
  }))

  return (
    <ChoiceArea
      {...area}
      isChosen={isOn}
      onPress={() => onToggle(!isOn)}
      role="switch"
      style={[styles.area, !children && styles.alone]}
    >
      {children && <View style={styles.text}>{children}</View>}
      <Animated.View style={[styles.track, area.disabled && styles.dimmed, colored]}>
        <Animated.View style={[styles.knob, moved]} />
      </Animated.View>
    </ChoiceArea>
  )
}

const TRACK = KNOB + TRAVEL + 2 * MARGIN

const styles = StyleSheet.create({
  area: { flexDirection: 'row', alignItems: 'center', gap: rem(15), minHeight: 44 },
  alone: { width: TRACK },
  text: { flex: 1 },
  track: { width: TRACK, padding: MARGIN, borderRadius: KNOB },
  knob: {
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB / 2,
    backgroundColor: appColors.background_white,
  },
  dimmed: { opacity: 0.5 },
})
