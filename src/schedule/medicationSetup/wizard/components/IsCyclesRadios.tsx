import { StyleSheet, View } from 'react-native'

import { buttonFrame } from '@/ui/buttons/buttonFrame'
import { useFormField } from '@/ui/form/useFormField'
import { ChoiceArea } from '@/ui/inputs/ChoiceArea'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { cyclicOptions } from '../../../carePlan/cycleKinds'
import type { FrequencyValues } from '../../types'
import { Question } from './Question'

export function IsCyclesRadios() {
  const { value, change } = useFormField<FrequencyValues['isCyclic']>('isCyclic')
  return (
    <>
      <Question text="app.mycare.addMedication.steps.isCyclic.title" />
      <View role="radiogroup" style={styles.row}>
        {cyclicOptions.map((option) => {
          const isChosen = option.id === value
          return (
            <ChoiceArea
              key={option.id}
              isChosen={isChosen}
              onPress={() => change(option.id)}
              role="radio"
              style={[buttonFrame, styles.option, isChosen && styles.chosen]}
              testID={`isCyclicRadio${option.id}`}
            >
              <LocalisedText
                translationKey={option.title}
                typography="descriptionSemiBold"
                color={isChosen ? 'primary_white' : 'primary_blue'}
              />
            </ChoiceArea>
          )
        })}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.s },
  option: {
    flex: 1,
    minWidth: 0,
    marginTop: Spacing.m,
    borderWidth: rem(1),
    borderColor: appColors.primary_blue,
  },
  chosen: { backgroundColor: appColors.primary_purple, borderColor: appColors.primary_purple },
})
