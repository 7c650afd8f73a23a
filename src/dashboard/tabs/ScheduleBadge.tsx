import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'

import { useCurrentMinute } from '@/core/time/useCurrentMinute'
import { I18n } from '@/i18n/I18n'
import { getScheduleBadge } from '@/schedule/events/selectors'
import type { WithMyCare } from '@/schedule/types'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'

/** How many of today's items are overdue. */
export function ScheduleBadge() {
  const now = useCurrentMinute()
  const { value, formatted } = useSelector((state: WithMyCare) => getScheduleBadge(state, now))
  if (value === 0) return null
  return (
    <View
      aria-label={I18n.t('app.dashboard.overdueToday', { amount: formatted })}
      role="img"
      style={styles.pill}
    >
      <LocalisedText
        verbatim={formatted}
        allowFontScaling={false}
        color="primary_white"
        font="semiBold"
        style={styles.count}
        testID="scheduleBadgeLabel"
      />
    </View>
  )
}

const HEIGHT = rem(15)

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: rem(-2),
    right: rem(-5),
    height: HEIGHT,
    minWidth: HEIGHT,
    alignItems: 'center',
    paddingHorizontal: rem(4),
    borderRadius: HEIGHT / 2,
    backgroundColor: appColors.accent_redAlert,
  },
  count: { fontSize: rem(12), lineHeight: HEIGHT },
})
