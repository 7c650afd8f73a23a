import { createContext, memo, use } from 'react'
import type { ComponentProps, RefObject } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import type { LayoutChangeEvent } from 'react-native'
import Animated from 'react-native-reanimated'
import type { ScrollHandlerProcessed } from 'react-native-reanimated'
import { useDispatch } from 'react-redux'

import type { CalendarDate } from '@/core/time/dates'
import { updatePreviousCalendarDates } from '../actions'
import { DAYS_AFTER_CURRENT } from '../calendarWindow'
import {
  AMOUNT_OF_FULL_ITEMS_PER_VIEWPORT,
  CALENDAR_ITEM_WIDTH,
  HEADER_AND_FOOTER_WIDTH,
  INITIAL_INDEX_OFFSET,
  INVISIBLE_WIDTH_OF_THE_SIDE_ITEMS,
  TODAY_SCROLL_POSITION,
} from '../geometry'
import { DateItem } from './DateItem'

const VIEWPORTS_BEFORE_OLDER_DAYS = 30
// Three weeks either way are ahead of any swipe.
const VIEWPORTS_DRAWN = 9

/** What tells the days of a strip apart. */
type Standing = {
  selectedDate: CalendarDate
  /** The day to which the arrow keys have led. */
  reachedDay?: CalendarDate
  today: CalendarDate
  /** The days with a dose that is neither taken nor skipped; past ones are marked. */
  missedMedicationDates?: ReadonlySet<CalendarDate>
}

/** A context, so that a choice redraws two days and not the whole list. */
export const StandingOfDays = createContext<Standing>({ selectedDate: '0-0-0', today: '0-0-0' })

type DayProps = Pick<
  ComponentProps<typeof DateItem>,
  'date' | 'customWidth' | 'onPress' | 'testIDPrefix'
> & { endsToday: boolean }

function Day({ endsToday, ...button }: DayProps) {
  const { date } = button
  const { selectedDate, reachedDay, today, missedMedicationDates } = use(StandingOfDays)
  return (
    <DateItem
      {...button}
      disabled={endsToday && date > today}
      hasMissedMedicationEvent={!!missedMedicationDates?.has(date)}
      isCurrent={date === today}
      isPrevious={date < today}
      isReached={date === reachedDay}
      isSelected={date === selectedDate}
      isStop={date === (reachedDay ?? selectedDate)}
    />
  )
}

const WIDTH_AT_END = CALENDAR_ITEM_WIDTH - INVISIBLE_WIDTH_OF_THE_SIDE_ITEMS

// Not reanimated's own list, which makes an animated view of each day.
const AnimatedList = Animated.createAnimatedComponent(FlatList<CalendarDate>)

const getItemLayout = (_: unknown, index: number) => ({
  index,
  length: CALENDAR_ITEM_WIDTH,
  offset: CALENDAR_ITEM_WIDTH * index,
})

// The list would put its first day at the edge, where today belongs in the middle.
const openingPlace = { x: TODAY_SCROLL_POSITION, y: 0 }

const Spacer = () => <View style={styles.spacer} />

type Props = {
  list: RefObject<FlatList | null>
  days: CalendarDate[]
  endsToday: boolean
  onLayout: (event: LayoutChangeEvent) => void
  onPress: (day: CalendarDate) => void
  onScroll: ScrollHandlerProcessed
  testIDPrefix: string
}

/** The days of a strip in their row. */
export const DayList = memo(function DayList(props: Props) {
  const { list, days, endsToday, onLayout, onPress, onScroll, testIDPrefix } = props
  const dispatch = useDispatch()

  return (
    <AnimatedList
      ref={list}
      contentOffset={openingPlace}
      data={days}
      getItemLayout={getItemLayout}
      horizontal
      initialNumToRender={AMOUNT_OF_FULL_ITEMS_PER_VIEWPORT + INITIAL_INDEX_OFFSET}
      initialScrollIndex={DAYS_AFTER_CURRENT - INITIAL_INDEX_OFFSET}
      inverted
      keyExtractor={String}
      ListFooterComponent={endsToday ? null : Spacer}
      ListHeaderComponent={Spacer}
      onEndReached={() => dispatch(updatePreviousCalendarDates())}
      onEndReachedThreshold={VIEWPORTS_BEFORE_OLDER_DAYS}
      onLayout={onLayout}
      onScroll={onScroll}
      renderItem={({ item: date, index }) => (
        <Day
          {...{ date, endsToday, onPress, testIDPrefix }}
          customWidth={endsToday && index === days.length - 1 ? WIDTH_AT_END : undefined}
        />
      )}
      scrollEventThrottle={1}
      showsHorizontalScrollIndicator={false}
      snapToInterval={CALENDAR_ITEM_WIDTH}
      testID={`${testIDPrefix}DaysList`}
      windowSize={VIEWPORTS_DRAWN}
    />
  )
})

const styles = StyleSheet.create({ spacer: { width: HEADER_AND_FOOTER_WIDTH } })
