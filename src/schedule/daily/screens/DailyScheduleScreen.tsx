import { useNavigation } from '@react-navigation/core'
import { useCallback, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { useHasFailed } from '@/core/requests/useHasFailed'
import type { CalendarDate } from '@/core/time/dates'
import { appColors } from '@/ui/theme/colors'
import { Z_INDICES } from '@/ui/theme/layers'
import { rem } from '@/ui/theme/units'
import { Calendar } from '../../calendar/components/Calendar'
import { CALENDAR_ITEM_HEIGHT } from '../../calendar/geometry'
import { getAllMedicationsRequest } from '../../carePlan/requests'
import { setSelectedScheduleDate } from '../../events/actions'
import { getScheduleEventsRequest } from '../../events/requests'
import { getSelectedScheduleDate } from '../../events/selectors'
import { AddNewItemHint } from '../components/AddNewItemHint'
import { AddScheduleItemButton } from '../components/AddScheduleItemButton'
import { ScheduleEventsList } from '../components/ScheduleEventsList'
import { UpdateSign } from '../components/UpdateSign'
import { useScheduleWindow } from '../components/useScheduleWindow'
import { getIsHintDue, getMissedMedicationDates } from '../selectors'

export function DailyScheduleScreen() {
  useScreenTracking('DailySchedule')
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const selectedDate = useSelector(getSelectedScheduleDate)
  const missedMedicationDates = useSelector(getMissedMedicationDates)
  const hasFailed = useHasFailed(getScheduleEventsRequest)
  const isHintDue = useSelector(getIsHintDue) && !hasFailed
  const fetchDays = useScheduleWindow(selectedDate)

  useEffect(() => {
    dispatch(getAllMedicationsRequest(IN_BACKGROUND))
  }, [dispatch])

  const selectDay = useCallback(
    (day: CalendarDate, isOnlyShown?: boolean) =>
      dispatch(setSelectedScheduleDate({ selectedDate: day, isOnlyShown })),
    [dispatch],
  )
  // A swipe that begins on the strip moves the days, and must not turn to the other tab.
  const holdTabs = () => navigation.setOptions({ swipeEnabled: false })
  const releaseTabs = () => navigation.setOptions({ swipeEnabled: true })

  return (
    <View style={styles.screen} testID="buildCarePlanView">
      <View
        onTouchCancel={releaseTabs}
        onTouchEnd={releaseTabs}
        onTouchStart={holdTabs}
        style={styles.strip}
      >
        <Calendar
          missedMedicationDates={missedMedicationDates}
          onChange={selectDay}
          selectedDate={selectedDate}
          testIDPrefix="mycare"
        />
      </View>
      {isHintDue ? (
        <AddNewItemHint />
      ) : (
        <>
          <ScheduleEventsList
            hasFailed={hasFailed}
            onRefresh={fetchDays}
            selectedDate={selectedDate}
          />
          <UpdateSign day={selectedDate} style={styles.updateSign} />
        </>
      )}
      <AddScheduleItemButton />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.background_purple_3 },
  strip: { zIndex: Z_INDICES.CALENDAR_CONTAINER },
  // In the gap between the strip and the first card, which scrolls beneath it.
  updateSign: {
    top: CALENDAR_ITEM_HEIGHT + rem(7),
    left: rem(8),
    paddingHorizontal: rem(8),
    borderRadius: rem(8),
    backgroundColor: appColors.background_purple_3,
  },
})
