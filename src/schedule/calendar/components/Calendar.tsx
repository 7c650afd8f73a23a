import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ListRenderItemInfo } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { useDispatch } from 'react-redux'

import type { CalendarDate } from '@/core/time/dates'
import { buildSettings } from '@/platform/buildSettings'
import { rowKeys } from '@/platform/rowKeys'
import { appColors } from '@/ui/theme/colors'
import { Z_INDICES } from '@/ui/theme/layers'
import { rem } from '@/ui/theme/units'
import { updatePreviousCalendarDates } from '../actions'
import { DAYS_AFTER_CURRENT } from '../calendarWindow'
import {
  AMOUNT_OF_FULL_ITEMS_PER_VIEWPORT,
  CALENDAR_ACTIVE_OVERLAY_HEIGHT,
  CALENDAR_CONTAINER_HEIGHT,
  CALENDAR_ITEM_HEIGHT,
  CALENDAR_ITEM_WIDTH,
  HEADER_AND_FOOTER_WIDTH,
  INITIAL_INDEX_OFFSET,
  INVISIBLE_WIDTH_OF_THE_SIDE_ITEMS,
  TODAY_SCROLL_POSITION,
} from '../geometry'
import { DateItem } from './DateItem'
import { TEST_ROW_HEIGHT, TodayButton } from './TodayButton'
import { useDayStrip } from './useDayStrip'

const VIEWPORTS_BEFORE_OLDER_DAYS = 30
// Three weeks either way are ahead of any swipe.
const VIEWPORTS_DRAWN = 9

type Props = {
  selectedDate: CalendarDate
  onChange: (day: CalendarDate) => void
  /** Days after today take no press; a swipe still reaches them. */
  disableFutureDates?: boolean
  testIDPrefix?: string
  /** The days with a dose that is neither taken nor skipped; past ones are marked. */
  missedMedicationDates?: ReadonlySet<CalendarDate>
}

const getItemLayout = (_: unknown, index: number) => ({
  index,
  length: CALENDAR_ITEM_WIDTH,
  offset: CALENDAR_ITEM_WIDTH * index,
})

// The list would put its first day at the edge, where today belongs in the middle.
const openingPlace = { x: TODAY_SCROLL_POSITION, y: 0 }

const Spacer = () => <View style={styles.spacer} />

/** The strip of days above a day's list. It opens on today, and tells its owner each chosen day. */
export const Calendar = memo(function Calendar({
  selectedDate,
  onChange,
  disableFutureDates = false,
  testIDPrefix = '',
  missedMedicationDates,
}: Props) {
  const dispatch = useDispatch()
  const { list, days, today, goTo, scrollAnim, scrollToToday, onScroll, onLayout, ...keys } =
    useDayStrip(selectedDate, onChange, disableFutureDates)
  const isTest = !!buildSettings.IS_E2E_ENV

  const renderDay = ({ item: date, index }: ListRenderItemInfo<CalendarDate>) => (
    <DateItem
      customWidth={
        disableFutureDates && index === days.length - 1
          ? CALENDAR_ITEM_WIDTH - INVISIBLE_WIDTH_OF_THE_SIDE_ITEMS
          : undefined
      }
      date={date}
      disabled={disableFutureDates && date > today}
      hasMissedMedicationEvent={!!missedMedicationDates?.has(date)}
      isCurrent={date === today}
      isReached={date === keys.reachedDay}
      isStop={date === (keys.reachedDay ?? selectedDate)}
      isPrevious={date < today}
      isSelected={date === selectedDate}
      onPress={goTo}
      testIDPrefix={testIDPrefix}
    />
  )

  return (
    <Animated.View entering={FadeIn} style={[styles.strip, isTest && styles.belowTestRow]}>
      <View style={styles.days} {...rowKeys.ofRow(keys.onStep, keys.onLeave)}>
        <View style={styles.band} />
        <View style={styles.middleSlot} />
        <Animated.FlatList
          ref={list}
          contentOffset={openingPlace}
          data={days}
          getItemLayout={getItemLayout}
          horizontal
          initialNumToRender={AMOUNT_OF_FULL_ITEMS_PER_VIEWPORT + INITIAL_INDEX_OFFSET}
          initialScrollIndex={DAYS_AFTER_CURRENT - INITIAL_INDEX_OFFSET}
          inverted
          keyExtractor={String}
          ListFooterComponent={disableFutureDates ? null : Spacer}
          ListHeaderComponent={Spacer}
          onEndReached={() => dispatch(updatePreviousCalendarDates())}
          onEndReachedThreshold={VIEWPORTS_BEFORE_OLDER_DAYS}
          onLayout={onLayout}
          onScroll={onScroll}
          renderItem={renderDay}
          scrollEventThrottle={1}
          showsHorizontalScrollIndicator={false}
          snapToInterval={CALENDAR_ITEM_WIDTH}
          testID={`${testIDPrefix}DaysList`}
          windowSize={VIEWPORTS_DRAWN}
        />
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
  spacer: { width: HEADER_AND_FOOTER_WIDTH },
})
