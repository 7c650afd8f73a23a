import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'

import { LocalisedText } from '@/ui/text/LocalisedText'
import type { LocalisedTextProps } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { selectMedicationToAddSummary } from '../selectors'

export function AddMedicationSummary({ ref }: Pick<LocalisedTextProps, 'ref'>) {
  const restOfTheSentence = useSelector(selectMedicationToAddSummary)
  return (
    <LocalisedText
      ref={ref}
      translationKey="app.mycare.addMedication.summary.title_html"
      options={{ restOfTheSentence }}
      externalBindingStyles={[styles.answers]}
      typography="descriptionSemiBold"
      marginTop={Spacing.l}
    />
  )
}

const styles = StyleSheet.create({ answers: { color: appColors.primary_plum } })
