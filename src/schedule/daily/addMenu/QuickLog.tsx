import { ScrollView, StyleSheet, View } from 'react-native'

import { isDateCurrent } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { formatDayAndMonth, onOneLine } from '@/core/time/formats'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import type { MedicationRecord } from '../../carePlan/types'
import { buttonCorner } from '../components/buttonCorner'
import { MenuButton } from './MenuButton'

const QUESTION = 'app.mycare.floatingMenu.asNeededMedicationLogInfo'

type Props = {
  /** For which they are logged. */
  day: CalendarDate
  medications: MedicationRecord[]
  onPress: (medication: MedicationRecord) => void
}

const inTwoRows = (medications: MedicationRecord[]) =>
  [0, 1]
    .map((row) => medications.filter((_, index) => index % 2 === row))
    .filter((row) => row.length > 0)

/** A button for each medication that is taken as required. */
export const QuickLog = ({ day, medications, onPress }: Props) => (
  <View>
    <LocalisedText
      translationKey={isDateCurrent(day) ? QUESTION : `${QUESTION}OfOtherDay`}
      options={{ date: onOneLine(formatDayAndMonth(day)) }}
      typography="smallDescription"
      marginHorizontal={buttonCorner.right}
      textAlign="right"
    />
    <ScrollView
      contentContainerStyle={[styles.rows, medications.length <= 2 && styles.toTheRight]}
      horizontal
      showsHorizontalScrollIndicator={false}
    >
      {inTwoRows(medications).map((row) => (
        <View key={row[0].medicationId} style={styles.row}>
          {row.map((medication) => (
            <MenuButton
              key={medication.medicationId}
              backgroundColorActive="primary_blue"
              onPress={() => onPress(medication)}
              type="medication"
              verbatimTitle={`${medication.name}, ${medication.dosage} ${medication.dosageUnit}`}
            />
          ))}
        </View>
      ))}
    </ScrollView>
  </View>
)

const styles = StyleSheet.create({
  rows: {
    flexGrow: 1,
    flexDirection: 'column',
    gap: Spacing.s,
    paddingHorizontal: buttonCorner.right,
    paddingVertical: Spacing.s,
  },
  toTheRight: { alignItems: 'flex-end' },
  row: { flexDirection: 'row', gap: Spacing.s },
})
