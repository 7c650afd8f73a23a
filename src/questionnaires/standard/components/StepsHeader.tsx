import { StyleSheet, View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import type { StandardQuestion } from '../types'

type Props = { question: StandardQuestion; amountOfSteps: number }

export const StepsHeader = ({ question: { index, title, subtitle }, amountOfSteps }: Props) => (
  <View style={styles.header}>
    <LocalisedText
      verbatim={`${index}/${amountOfSteps}`}
      typography="smallDescriptionSemiBold"
      color="primary_plum"
    />
    {/* A new heading for each question: a screen reader moves there. */}
    <LocalisedText
      key={title}
      translationKey={title}
      typography="h2"
      textAlign="center"
      role="heading"
    />
    {subtitle && <LocalisedText translationKey={subtitle} typography="h2" textAlign="center" />}
  </View>
)

const styles = StyleSheet.create({
  header: { alignSelf: 'center', alignItems: 'center', maxWidth: rem(300), gap: Spacing.s },
})
