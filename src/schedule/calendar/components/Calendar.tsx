import { memo, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'

import type { CalendarDate } from '@/core/time/dates'
import { buildSettings } from '@/platform/buildSettings'
import { rowKeys } from '@/platform/rowKeys'
import { appColors } from '@/ui/theme/colors'
import { Z_INDICES } from '@/ui/theme/layers'
import { rem } from '@/ui/theme/units'
import {
  CALENDAR_ACTIVE_OVERLAY_HEIGHT,
  CALENDAR_CONTAINER_HEIGHT,
  CALENDAR_ITEM_HEIGHT,
  CALENDAR_ITEM_WIDTH,
  HEADER_AND_FOOTER_WIDTH,
} from '../geometry'
import { DayList, StandingOfDays } from './DayList'
import { TEST_ROW_HEIGHT, TodayButton } from './TodayButton'
import { useDayStrip } from './useDayStrip'
import type { OnDayChange } from './useDayStrip'

type Props = {
  selectedDate: CalendarDate
  onChange: OnDayChange
  /** Days after today take no press; a swipe still reaches them. */
  disableFutureDates?: boolean
  testIDPrefix?: string
  /** The days with a dose that is neither taken nor skipped; past ones are marked. */
  missedMedicationDates?: ReadonlySet<CalendarDate>
}

/** The strip of days above a day's list. It opens on today, and tells its owner each chosen day. */
export const Calendar = memo(function Calendar({
  selectedDate,
  onChange,
  disableFutureDates = false,
  testIDPrefix = '',
  missedMedicationDates,
}: Props) {
  const strip = useDayStrip(selectedDate, onChange, disableFutureDates)
  const { list, days, today, reachedDay, scrollAnim, scrollToToday, onScroll, onLayout } = strip
  const isTest = !!buildSettings.IS_E2E_ENV
  const standing = useMemo(
    () => ({ selectedDate, reachedDay, today, missedMedicationDates }),
    [selectedDate, reachedDay, today, missedMedicationDates],
  )

  return (
    <Animated.View entering={FadeIn} style={[styles.strip, isTest && styles.belowTestRow]}>
      <View style={styles.days} {...rowKeys.ofRow(strip.onStep, strip.onLeave)}>
        <View style={styles.band} />
        <View style={styles.middleSlot} />
        <StandingOfDays value={standing}>
          <DayList
            {...{ list, days, onLayout, onScroll, testIDPrefix }}
            endsToday={disableFutureDates}
            onPress={strip.choose}
          />
        </StandingOfDays>
      </View>
      <TodayButton {...{ isTest, scrollAnim, scrollToToday }} side="left" />
      <TodayButton {...{ isTest, scrollAnim, scrollToToday }} side="right" />
    </Animated.View>
  )
})

const styles = StyleSheet.create({
  strip: { zIndex: Z_INDICES.CALENDAR_CONTAINER },
  belowTestRow: { paddingTop: TEST_ROW_HEIGHT },
  days: { height: CALENDAR_CONTAINER_HEIGHT },
  band: {
    position: 'absolute',
    width: '100%',
    height: CALENDAR_ITEM_HEIGHT,
    backgroundColor: appColors.background_white,
    borderBottomColor: appColors.border_gray_2,
    borderBottomWidth: 1,
  },
  middleSlot: {
    position: 'absolute',
    left: HEADER_AND_FOOTER_WIDTH,
    width: CALENDAR_ITEM_WIDTH,
    height: CALENDAR_ACTIVE_OVERLAY_HEIGHT,
    backgroundColor: appColors.background_white,
    borderBottomLeftRadius: rem(16),
    borderBottomRightRadius: rem(16),
    // An elevation would lift the card over the days on Android.
    boxShadow: `0 4px 10px ${appColors.primary_purpleOpaque}`,
  },
})
