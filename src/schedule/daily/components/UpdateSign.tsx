import CloudOff from 'lucide-react-native/icons/cloud-off'
import RefreshCw from 'lucide-react-native/icons/refresh-cw'
import { StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { useSelector } from 'react-redux'

import { useHasFailed } from '@/core/requests/useHasFailed'
import type { CalendarDate } from '@/core/time/dates'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { getScheduleEventsRequest } from '../../events/requests'
import { getIsUpdateSlow } from '../../events/selectors'

type Props = {
  day: CalendarDate
  /** Where it lies. It has to float, so that nothing moves as it comes and goes. */
  style: StyleProp<ViewStyle>
}

/** Says that the day is being updated, or could not be: a dose may have been logged elsewhere. */
export function UpdateSign({ day, style }: Props) {
  const isUpdating = useSelector(getIsUpdateSlow(day))
  const hasFailed = useHasFailed(getScheduleEventsRequest)
  if (!isUpdating && !hasFailed) return null

  const Icon = isUpdating ? RefreshCw : CloudOff
  return (
    <Animated.View entering={FadeIn} pointerEvents="none" style={[styles.sign, style]}>
      <Icon color={appColors.primary_purple} size={rem(14)} />
      <LocalisedText
        translationKey={`app.mycare.schedule.update.${isUpdating ? 'underWay' : 'failed'}`}
        typography="extraSmallDescriptionSemiBold"
        color="primary_purple"
        role="status"
        aria-live="polite"
      />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  sign: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
  },
})
