import { StyleSheet, View } from 'react-native'

import { ChoiceArea } from '@/ui/inputs/ChoiceArea'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { SymptomSeverityImage } from '../../log/components/SymptomSeverityImage'
import type { Grade, SymptomLevel } from '../../log/types'

type Props = {
  item: SymptomLevel
  selectedGrade: number
  /** Without it the row only shows a grade. */
  onSelectGrade?: (grade: Grade) => void
}

export function SymptomGrade({ item: { id, about }, selectedGrade, onSelectGrade }: Props) {
  const isSelected = id === selectedGrade
  const row = {
    style: styles.row,
    testID: `grade_${id}`,
    children: (
      <>
        <SymptomSeverityImage grade={id} isSelected={isSelected} style={styles.picture} />
        <View style={styles.words}>
          {id !== 0 && (
            <LocalisedText
              translationKey="app.logs.symptomsGradesLog.gradeText"
              options={{ value: id }}
              typography="smallDescriptionSemiBold"
            />
          )}
          <LocalisedText
            verbatim={about}
            typography={
              isSelected && onSelectGrade ? 'smallDescriptionSemiBold' : 'smallDescription'
            }
          />
        </View>
      </>
    ),
  }

  return onSelectGrade ? (
    <ChoiceArea {...row} isChosen={isSelected} onPress={() => onSelectGrade(id)} role="radio" />
  ) : (
    <View {...row} />
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.m },
  picture: { width: rem(60), height: rem(60), alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
})
