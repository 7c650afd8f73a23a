import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { radioGroup } from '@/platform/radioGroup'
import { ChoiceArea } from '@/ui/inputs/ChoiceArea'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { GradeFace } from '../../../log/components/GradeFace'
import { MOODS } from '../moods'
import { getSleepQualityRate } from '../quality'

const title = 'app.logs.wakeUpMood.title'

type Props = { value: number | null; onChange: (value: number) => void }

export const WakeUpMood = ({ value, onChange }: Props) => (
  <View style={styles.question}>
    <LocalisedText translationKey={title} role="heading" textAlign="center" typography="h3" />
    <View {...radioGroup} accessibilityLabel={I18n.t(title)} style={styles.faces}>
      {MOODS.map((mood) => (
        <ChoiceArea
          key={mood.value}
          accessibilityLabel={getSleepQualityRate(mood.value).text}
          isChosen={mood.value === value}
          onPress={() => onChange(mood.value)}
          role="radio"
          testID={`mood-${mood.value}`}
        >
          <GradeFace isChosen={mood.value === value} grade={mood.grade} size={rem(54)} />
        </ChoiceArea>
      ))}
    </View>
  </View>
)

const styles = StyleSheet.create({
  question: { gap: VerticalSpacing.l, marginTop: VerticalSpacing.xxxl },
  faces: { flexDirection: 'row', justifyContent: 'space-between' },
})
