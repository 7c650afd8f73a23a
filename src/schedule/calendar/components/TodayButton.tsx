import ChevronsLeft from 'lucide-react-native/icons/chevrons-left'
import ChevronsRight from 'lucide-react-native/icons/chevrons-right'
import { memo, useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated, {
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated'
import type { SharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { LinearGradient } from '@/platform/gradient'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { CALENDAR_ITEM_HEIGHT, TODAY_SCROLL_POSITION, TODAY_SIGHT } from '../geometry'

const SLIDE = 150
const SLIDING_TIME = 200
export const TEST_ROW_HEIGHT = rem(23)

const sides = {
  left: { outwards: -1, testID: 'goToTodayLeft', from: { x: 0, y: 0 }, to: { x: 1, y: 0 } },
  right: { outwards: 1, testID: 'goToTodayRight', from: { x: 1, y: 0 }, to: { x: 0, y: 0 } },
}

type Props = {
  side: keyof typeof sides
  /** Test robots can't press through the list, so they get the button in a row above it. */
  isTest: boolean
  scrollAnim: SharedValue<number>
  scrollToToday: () => void
}

/** Slides in at the end of the strip behind which today has gone out of sight. */
export const TodayButton = memo(function TodayButton(props: Props) {
  const { side, isTest, scrollAnim, scrollToToday } = props
  const { outwards, testID, from, to } = sides[side]
  const inset = isTest ? SLIDE : 0
  const [isOffered, setIsOffered] = useState(false)

  const isDue = useDerivedValue(
    () => outwards * (scrollAnim.get() - TODAY_SCROLL_POSITION) >= TODAY_SIGHT,
  )
  const presence = useDerivedValue(() =>
    withTiming(isDue.get() ? 1 : 0, { duration: SLIDING_TIME }),
  )
  useAnimatedReaction(
    () => presence.get() > 0,
    (isPresent, wasPresent) => {
      if (isPresent !== wasPresent) scheduleOnRN(setIsOffered, isPresent)
    },
  )
  const sliding = useAnimatedStyle(() => ({
    opacity: interpolate(presence.get(), [0, 0.8, 1], [0, 0, 1]),
    transform: [{ translateX: outwards * interpolate(presence.get(), [0, 1], [SLIDE, -inset]) }],
  }))

  const Icon = side === 'left' ? ChevronsLeft : ChevronsRight
  const icon = <Icon color={appColors.primary_white} size={rem(22)} />
  return (
    <Animated.View
      pointerEvents="box-none"
      style={[styles.end, styles[side], isTest && styles.inTestRow, sliding]}
    >
      <LinearGradient
        colors={[appColors.primary_white, appColors.primary_white, appColors.primary_transparent]}
        end={to}
        locations={[0, 0.85, 1]}
        pointerEvents="none"
        start={from}
        style={StyleSheet.absoluteFill}
      />
      {isOffered && (
        <PrimaryButton
          {...(side === 'left' ? { leftTitleAccessory: icon } : { rightTitleAccessory: icon })}
          backgroundColorActive="primary_plum"
          externalStyles={[styles.button, isTest && styles.buttonInTestRow]}
          externalTitleStyles={styles.title}
          onPress={scrollToToday}
          testID={testID}
          title="app.mycare.calendar.today"
        />
      )}
    </Animated.View>
  )
})

const styles = StyleSheet.create({
  end: {
    position: 'absolute',
    top: 0,
    width: rem(150),
    // It leaves the band its lower edge.
    height: CALENDAR_ITEM_HEIGHT - 1,
    paddingHorizontal: rem(10),
    alignItems: 'center',
  },
  left: { left: 0, flexDirection: 'row' },
  right: { right: 0, flexDirection: 'row-reverse' },
  inTestRow: { height: TEST_ROW_HEIGHT },
  button: { minWidth: 0, marginTop: 0, paddingVertical: 0, paddingHorizontal: rem(11) },
  buttonInTestRow: { minHeight: TEST_ROW_HEIGHT },
  title: { fontSize: rem(14) },
})
