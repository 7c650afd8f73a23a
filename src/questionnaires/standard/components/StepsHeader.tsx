import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { useAsHeading } from '@/ui/text/MeetHeading'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import type { StandardQuestion } from '../types'

/** One heading, as many questions share their title. */
function QuestionHeading({ title, subtitle }: Pick<StandardQuestion, 'title' | 'subtitle'>) {
  const heading = useRef<View>(null)
  useAsHeading(heading)
  return (
    <View ref={heading} accessible role="heading" style={styles.texts}>
      <LocalisedText translationKey={title} typography="h2" textAlign="center" />
      {subtitle && <LocalisedText translationKey={subtitle} typography="h2" textAlign="center" />}
    </View>
  )
}

type Props = { question: StandardQuestion; amountOfSteps: number }

export const StepsHeader = ({ question, amountOfSteps }: Props) => (
  <View style={[styles.texts, styles.header]}>
    <LocalisedText
      verbatim={`${question.index}/${amountOfSteps}`}
      typography="smallDescriptionSemiBold"
      color="primary_plum"
    />
    {/* A new heading for each question: a screen reader moves there. */}
    <QuestionHeading key={question.index} title={question.title} subtitle={question.subtitle} />
  </View>
)

const styles = StyleSheet.create({
  texts: { alignItems: 'center', gap: Spacing.s },
  header: { alignSelf: 'center', maxWidth: rem(300) },
})
