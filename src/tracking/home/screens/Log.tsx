import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal'
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native'

import { isDateAfter } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { buildSettings } from '@/platform/buildSettings'
import { Calendar } from '@/schedule/calendar/components/Calendar'
import { TextLink } from '@/ui/buttons/TextLink'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { DayFailure } from '../../log/components/DayFailure'
import { ListItem } from '../components/ListItem'
import type { LogRow } from '../logRows'

type Props = {
  rows: LogRow[]
  selectedDate: CalendarDate
  onDateChange: (day: CalendarDate) => void
  onRowPress: (row: LogRow) => void
  onCustomise: () => void
}

/** The daily log: a strip of days, and what was logged on the chosen one. */
export const Log = ({ rows, selectedDate, onDateChange, onRowPress, onCustomise }: Props) => (
  <View style={styles.screen}>
    <StatusBar barStyle="dark-content" />
    <Calendar
      disableFutureDates={!buildSettings.IS_E2E_ENV}
      onChange={onDateChange}
      selectedDate={selectedDate}
      testIDPrefix="track"
    />
    <ScrollView contentContainerStyle={styles.rows}>
      <DayFailure key={selectedDate} day={selectedDate} />
      {rows.map((row) => (
        <ListItem
          key={row.id}
          disabled={isDateAfter(selectedDate)}
          onPress={onRowPress}
          row={row}
        />
      ))}
      <TextLink
        color="primary_purple"
        icon={<SlidersHorizontal color={appColors.primary_purple} size={rem(18)} />}
        onPress={onCustomise}
        role="button"
        testID="customiseLogs"
        title="app.logs.log.customise"
        typography="descriptionSemiBold"
      />
    </ScrollView>
  </View>
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.background_purple_3 },
  rows: { gap: Spacing.s, paddingHorizontal: Spacing.l, paddingVertical: Spacing.s },
})
