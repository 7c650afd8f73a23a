/*
 * Writes a medication's name in semi-bold, with its dose after it in the usual weight.
 */
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import type { ShownMedication } from '../answers'
import { RowText } from '../components/ReportRow'
import { formatDosage } from './dosage'

type Props = { medication: ShownMedication; style?: StyleProp<ViewStyle> }

/** "Paracetamol, 500mg" */
export function MedicationLabel({ medication: { name, dosage, dosageUnit }, style }: Props) {
  // An empty dose also drops the comma, so a name without a dosage stands alone.
  const dose = formatDosage(dosage, dosageUnit)
  return (
    <View style={[styles.words, style]}>
      <RowText verbatim={dose ? `${name}, ` : name} typography="smallDescriptionSemiBold" />
      <RowText verbatim={dose} />
    </View>
  )
}

/**
 * Wrapping lets the dose move below a long name.
 */
const styles = StyleSheet.create({ words: { flexDirection: 'row', flexWrap: 'wrap' } })
