import Clock from 'lucide-react-native/icons/clock'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'

import { formatTime } from '@/core/time/dates'
import { formatTimeWithTimezone } from '@/core/time/zones'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { getHomeOrPhoneTimezone } from '../../timezone/selectors'
import { LINE_POSITION, logIconSize } from './cardStyles'

type Props = { currentTime: number; showTimezones: boolean }

/** Stands between what was due and what is still to come. */
export function ScheduleTime({ currentTime, showTimezones }: Props) {
  const homeZone = useSelector(getHomeOrPhoneTimezone)
  const time = showTimezones
    ? formatTimeWithTimezone(currentTime, homeZone, true)
    : formatTime(currentTime)

  return (
    <View style={styles.row}>
      <View style={styles.pill}>
        <Clock color={appColors.primary_plum} size={logIconSize} />
        <LocalisedText
          translationKey="app.mycare.schedule.time.text"
          options={{ time }}
          typography="smallDescriptionSemiBold"
          color="primary_plum"
          style={styles.text}
          testID="schedule-time-now"
        />
      </View>
      <View style={styles.rule} />
    </View>
  )
}

const PADDING = rem(10)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  pill: {
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'center',
    gap: rem(8),
    marginLeft: LINE_POSITION + 1 - logIconSize / 2 - PADDING,
    paddingLeft: PADDING,
    paddingRight: rem(14),
    paddingVertical: rem(7),
    backgroundColor: appColors.background_plum_1,
    borderRadius: rem(24),
  },
  text: { flexShrink: 1 },
  rule: { flex: 1, height: 1, backgroundColor: appColors.secondary_plum },
})
