import { ScrollView, StyleSheet, View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import type { MedicationRecord } from '../../carePlan/types'
import { buttonCorner } from '../components/buttonCorner'
import { MenuButton } from './MenuButton'

type Props = { medications: MedicationRecord[]; onPress: (medication: MedicationRecord) => void }

const inTwoRows = (medications: MedicationRecord[]) =>
  [0, 1]
    .map((row) => medications.filter((_, index) => index % 2 === row))
    .filter((row) => row.length > 0)

/** A button for each medication that is taken as required. */
export const QuickLog = ({ medications, onPress }: Props) => (
  <View>
    <LocalisedText
      translationKey="app.mycare.floatingMenu.asNeededMedicationLogInfo"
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
