import Globe from 'lucide-react-native/icons/globe'
import House from 'lucide-react-native/icons/house'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, withSpring, withTiming } from 'react-native-reanimated'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { I18n } from '@/i18n/I18n'
import { ChoiceArea } from '@/ui/inputs/ChoiceArea'
import { appColors } from '@/ui/theme/colors'
import { elevationShadowStyle } from '@/ui/theme/shadow'
import { rem } from '@/ui/theme/units'
import { ScheduleTimezoneSwitchState } from '../switchState'

const { HIDE_TIMEZONE, SHOW_TIMEZONE } = ScheduleTimezoneSwitchState

const KNOB_TRANSLATE_X_DISTANCE = rem(40)
const SPRING = { mass: 0.4, stiffness: 200, damping: 15, overshootClamping: true }

type Props = {
  initialState: ScheduleTimezoneSwitchState
  onToggle?: (state: ScheduleTimezoneSwitchState) => void
}

/** Floats over the lower left corner of the day's list. */
export function ScheduleTimezoneSwitch({ initialState, onToggle }: Props) {
  const trackEvent = useTrackEvent()
  const [state, setState] = useState(initialState)
  const showsZones = state === SHOW_TIMEZONE

  const color = showsZones ? appColors.primary_blue : appColors.primary_purple
  const colored = useAnimatedStyle(() => ({ backgroundColor: withTiming(color) }))
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: withSpring(showsZones ? KNOB_TRANSLATE_X_DISTANCE : 0, SPRING) }],
  }))

  const toggle = () => {
    const next = showsZones ? HIDE_TIMEZONE : SHOW_TIMEZONE
    setState(next)
    onToggle?.(next)
    trackEvent('ScheduleTimezoneDisplay_Toggled')
  }

  return (
    <ChoiceArea
      accessibilityLabel={I18n.t('app.common.accessibility.showTimezones')}
      isChosen={showsZones}
      onPress={toggle}
      role="switch"
      style={styles.area}
    >
      <Animated.View style={[styles.track, colored]}>
        <Globe color={appColors.primary_white} size={rem(26)} />
        <House color={appColors.primary_white} size={rem(26)} />
        <Animated.View style={[styles.knob, moved]} testID="schedule-tz-switch" />
      </Animated.View>
    </ChoiceArea>
  )
}

const shadow = elevationShadowStyle(4, appColors.primary_black)

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    bottom: rem(20),
    left: rem(20),
    minHeight: 44,
    justifyContent: 'center',
  },
  track: {
    ...shadow,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: rem(90),
    height: rem(48),
    paddingHorizontal: rem(11),
    borderRadius: rem(30),
  },
  knob: {
    ...shadow,
    position: 'absolute',
    top: rem(6),
    left: rem(7),
    width: rem(36),
    height: rem(36),
    borderRadius: rem(19),
    backgroundColor: appColors.background_white,
  },
})
