import { StyleSheet, View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import type { StepProps } from '../types'
import { StepPage } from './StepPage'
import { StepsFooter } from './StepsFooter'

const texts = 'app.questionnaire.EQ5D.questions.PRE_HEALTH_TODAY'
const paragraphs = ['first', 'second', 'third', 'fourth'] as const

export const HealthTodayDescription = ({ onNextPress, onBackPress }: StepProps) => (
  <StepPage footer={<StepsFooter onNextPress={onNextPress} onBackPress={onBackPress} />}>
    <View style={styles.texts}>
      <LocalisedText translationKey={`${texts}.title`} typography="h2" role="heading" />
      {paragraphs.map((name) => (
        <LocalisedText
          key={name}
          translationKey={`${texts}.text.${name}`}
          typography="description"
        />
      ))}
    </View>
  </StepPage>
)

const styles = StyleSheet.create({
  texts: { flexGrow: 1, justifyContent: 'center', gap: Spacing.l },
})
