import { StyleSheet } from 'react-native'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { ScrollControls } from '@/ui/scroll/ScrollControls'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing, VerticalSpacing } from '@/ui/theme/spacing'
import type { SymptomDraft } from '../../../log/drafts'
import { NO_GRADE } from '../../../log/state'
import type { Grade } from '../../../log/types'
import { mildestFirst } from '../../grades/grades'
import { SymptomsGradesLog } from '../../grades/SymptomsGradesLog'

type Props = {
  symptom: SymptomDraft
  selectedGrade: number
  onSelectGrade: (grade: Grade) => void
  onNext: () => void
}

export const SymptomSeverity = ({ symptom, selectedGrade, onSelectGrade, onNext }: Props) => (
  <ScrollControls customStylesContainer={styles.page} customStylesContent={styles.content}>
    <LocalisedText
      translationKey="app.logs.logSymptom.title"
      textAlign="center"
      typography="description"
    />
    <LocalisedText
      verbatim={symptom.name ?? symptom.logTypeName}
      marginBottom={VerticalSpacing.xl}
      marginTop={Spacing.xs}
      role="heading"
      textAlign="center"
      typography="screenTitle"
    />
    <SymptomsGradesLog
      identifier={symptom.identifier}
      levels={mildestFirst(symptom)}
      onSelectGrade={onSelectGrade}
      selectedGrade={selectedGrade}
    />
    <PrimaryButton
      isActive={selectedGrade !== NO_GRADE}
      onPress={onNext}
      title="app.logs.logSymptom.next"
    />
  </ScrollControls>
)

const styles = StyleSheet.create({
  page: { backgroundColor: appColors.background_purple_3 },
  content: { paddingHorizontal: Spacing.m, paddingVertical: VerticalSpacing.xl },
})
