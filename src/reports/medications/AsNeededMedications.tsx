/*
 * Draws a row for each as-needed medication, with the count taken at its end.
 */
import { StyleSheet } from 'react-native'

import type { ReportMedication } from '../answers'
import { ReportRow, RowValue } from '../components/ReportRow'
import { MedicationLabel } from './MedicationLabel'

/**
 * A count of null leaves the row without a figure, while an undefined one shows as 0.
 */
export const AsNeededMedications = ({ medications }: { medications: ReportMedication[] }) =>
  medications.map((medication, index) => (
    <ReportRow key={index} label={<MedicationLabel medication={medication} style={styles.label} />}>
      {medication.taken !== null && <RowValue verbatim={medication.taken ?? 0} />}
    </ReportRow>
  ))

const styles = StyleSheet.create({ label: { flex: 1 } })
