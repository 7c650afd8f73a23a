import { StyleSheet, View } from 'react-native'

import { FootprintsPicture } from '@/ui/pictures/FootprintsPicture'
import { PatternsPicture } from '@/ui/pictures/PatternsPicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { AdviceCard } from '../../../log/components/AdviceCard'
import type { Advice } from '../../../log/components/AdviceCard'

const texts = 'app.logs.activitiesLogsList.advice'

const logActivitiesAdvice: Advice[] = [
  { title: `${texts}.first.title`, text: `${texts}.first.text`, Picture: FootprintsPicture },
  { title: `${texts}.second.title`, text: `${texts}.second.text`, Picture: PatternsPicture },
]

export const ActivitiesAdvice = () => (
  <View style={styles.advice}>
    <LocalisedText
      translationKey={`${texts}.title`}
      role="heading"
      textAlign="center"
      typography="h1"
    />
    <AdviceCard cards={logActivitiesAdvice} />
  </View>
)

const styles = StyleSheet.create({ advice: { paddingHorizontal: Spacing.screenX } })
