import { StyleSheet, View } from 'react-native'

import { isDateCurrent } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { useLocale } from '@/i18n/useLocale'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { formatFullDate } from '../../../log/logDates'
import type { LogEntry } from '../../../log/types'
import { LoggedSymptomItem } from './LoggedSymptomItem'

type Props = { day: CalendarDate; loggedSymptoms: LogEntry[]; onPress: (log: LogEntry) => void }

export function LoggedSymptomsList({ day, loggedSymptoms, onPress }: Props) {
  useLocale()
  return (
    <>
      <View style={styles.heading}>
        <LocalisedText
          translationKey={`app.logs.symptomsLogsList.title.${isDateCurrent(day) ? 'today' : 'otherDay'}`}
          role="heading"
          textAlign="center"
          typography="h1"
        />
        <LocalisedText verbatim={formatFullDate(day)} textAlign="center" typography="description" />
      </View>
      {loggedSymptoms.map((symptom) => (
        <LoggedSymptomItem key={symptom.logId} onPress={onPress} symptom={symptom} />
      ))}
    </>
  )
}

const styles = StyleSheet.create({
  heading: {
    gap: Spacing.xs,
    padding: Spacing.xl,
    borderBottomColor: appColors.border_gray_2,
    borderBottomWidth: 1,
  },
})
