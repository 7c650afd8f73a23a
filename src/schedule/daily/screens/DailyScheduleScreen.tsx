import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { formatCalendarDate } from '@/core/time/dates'
import { appColors } from '@/ui/theme/colors'
import { Calendar } from '../../calendar/components/Calendar'

export function DailyScheduleScreen() {
  useScreenTracking('DailySchedule')
  const [selectedDate, setSelectedDate] = useState(() => formatCalendarDate(Date.now()))

  return (
    <View style={styles.screen} testID="buildCarePlanView">
      <Calendar onChange={setSelectedDate} selectedDate={selectedDate} testIDPrefix="mycare" />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.background_purple_3 },
})
