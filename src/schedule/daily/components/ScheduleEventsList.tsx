import { useMemo, useState } from 'react'
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native'
import Animated, { FadeInLeft } from 'react-native-reanimated'
import { useSelector } from 'react-redux'

import type { CalendarDate } from '@/core/time/dates'
import { useCurrentMinute } from '@/core/time/useCurrentMinute'
import { getTimezone } from '@/platform/device'
import { SproutPicture } from '@/ui/pictures/SproutPicture'
import { EmptyNotice } from '@/ui/screen/EmptyNotice'
import { LoadFailure } from '@/ui/screen/LoadFailure'
import { appColors } from '@/ui/theme/colors'
import { entireScreenHeight, rem, vrem } from '@/ui/theme/units'
import { getCurrentDate } from '../../calendar/selectors'
import {
  getActiveEventsForSchedule,
  getIsScheduleLoading,
  getIsSelectedDayKnown,
} from '../../events/selectors'
import { ScheduleTimezoneSwitch } from '../../timezone/components/ScheduleTimezoneSwitch'
import { getHomeOrPhoneTimezone } from '../../timezone/selectors'
import { ScheduleTimezoneSwitchState } from '../../timezone/switchState'
import { ScheduleConnectionLine } from '../cards/ScheduleConnectionLine'
import { dayKindOf } from '../dayKind'
import type { Row } from '../rows'
import { cardRows, endsCard, hasLogFromAbroad, rowsOfDay } from '../rows'
import { DayHeading } from './DayHeading'
import { ScheduleRow } from './ScheduleRow'

// A day may hold sixty doses. What is in sight comes first, and the rest follows in small portions,
// two screens ahead of the patient: where the drawn cards end, the day would seem to end.
const FIRST_CARDS = Math.ceil(entireScreenHeight / 100)
const SCREENS_DRAWN = 5
const ROWS_AT_A_TIME = 3
const rowEntrance = FadeInLeft.duration(250)

/** Follows the day on which the app is, not the clock: midnight alone must not change the list. */
function useDayKind(selectedDate: CalendarDate) {
  const currentDate = useSelector(getCurrentDate)
  // eslint-disable-next-line react-hooks/exhaustive-deps -- the current day only says when to read the clock
  return useMemo(() => dayKindOf(selectedDate, new Date()), [selectedDate, currentDate])
}

const Gap = ({ leadingItem }: { leadingItem: Row }) =>
  endsCard(leadingItem) && <ScheduleConnectionLine />

type Props = {
  selectedDate: CalendarDate
  /** What is shown may be out of date, or lack everything. */
  hasFailed: boolean
  onRefresh: () => void
}

/** The doses, appointments and questionnaires of the selected day. */
export function ScheduleEventsList({ selectedDate, hasFailed, onRefresh }: Props) {
  const { scheduleData, currentQuestionnaires } = useSelector(getActiveEventsForSchedule)
  const isLoading = useSelector(getIsScheduleLoading)
  const isKnown = useSelector(getIsSelectedDayKnown)
  const homeZone = useSelector(getHomeOrPhoneTimezone)
  const phoneZone = getTimezone()
  const [zoneSwitch, setZoneSwitch] = useState(ScheduleTimezoneSwitchState.HIDE_TIMEZONE)
  const currentTime = useCurrentMinute()
  const dayKind = useDayKind(selectedDate)

  const cards = useMemo(() => cardRows(scheduleData), [scheduleData])
  const rows = useMemo(
    () => rowsOfDay(cards, currentQuestionnaires, dayKind, currentTime),
    [cards, currentQuestionnaires, currentTime, dayKind],
  )
  const isFree = isKnown && !hasFailed && cards.length + currentQuestionnaires.length === 0
  const showTimezones = zoneSwitch === ScheduleTimezoneSwitchState.SHOW_TIMEZONE

  return (
    <View style={styles.frame} testID="scheduleContainer">
      <FlatList
        // A list of its own for each day: it begins at its top, and with the first cards alone.
        key={selectedDate}
        contentContainerStyle={styles.rows}
        data={rows}
        initialNumToRender={FIRST_CARDS}
        ItemSeparatorComponent={Gap}
        ListFooterComponent={
          isFree ? (
            <EmptyNotice
              Picture={SproutPicture}
              text={`app.mycare.schedule.${dayKind === 'past' ? 'freePast' : 'free'}`}
            />
          ) : null
        }
        ListHeaderComponent={
          <>
            <DayHeading day={selectedDate} dayKind={dayKind} />
            {hasFailed && <LoadFailure onRetry={onRefresh} style={styles.failure} />}
          </>
        }
        maxToRenderPerBatch={ROWS_AT_A_TIME}
        refreshControl={
          <RefreshControl
            colors={[appColors.primary_plum]}
            onRefresh={onRefresh}
            progressViewOffset={UNDER_STRIP}
            refreshing={isLoading}
            tintColor={appColors.primary_plum}
          />
        }
        renderItem={({ item: row }) => (
          <Animated.View entering={rowEntrance}>
            <ScheduleRow
              {...{ row, selectedDate, dayKind, currentTime, phoneZone, showTimezones }}
            />
          </Animated.View>
        )}
        showsVerticalScrollIndicator={false}
        testID="scheduleScrollView"
        windowSize={SCREENS_DRAWN}
      />
      {hasLogFromAbroad(scheduleData, homeZone) && (
        <ScheduleTimezoneSwitch initialState={zoneSwitch} onToggle={setZoneSwitch} />
      )}
    </View>
  )
}

// The rows scroll up to the strip's band, beneath the card that hangs out of it.
const UNDER_STRIP = rem(15)

const styles = StyleSheet.create({
  frame: { flex: 1, marginTop: -UNDER_STRIP },
  failure: { marginBottom: rem(16) },
  rows: {
    paddingTop: rem(30),
    paddingBottom: Math.max(vrem(88), rem(80)),
    paddingHorizontal: rem(16),
  },
})
