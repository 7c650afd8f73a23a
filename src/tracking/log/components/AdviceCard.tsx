import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'

import type { TranslationKey } from '@/i18n/types'
import { ChecklistPicture } from '@/ui/pictures/ChecklistPicture'
import { CommunicationPicture } from '@/ui/pictures/CommunicationPicture'
import { PatternsPicture } from '@/ui/pictures/PatternsPicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem, vrem } from '@/ui/theme/units'
import { getAdviceIndex } from '../promptSelectors'

export type Advice = {
  title: TranslationKey
  text: TranslationKey
  Picture: ComponentType<{ size: number }>
}

export const logSymptomsAdvice: Advice[] = [
  {
    title: 'app.logs.symptomsLogsList.advice.first.title',
    text: 'app.logs.symptomsLogsList.advice.first.text',
    Picture: PatternsPicture,
  },
  {
    title: 'app.logs.symptomsLogsList.advice.second.title',
    text: 'app.logs.symptomsLogsList.advice.second.text',
    Picture: CommunicationPicture,
  },
  {
    title: 'app.logs.symptomsLogsList.advice.third.title',
    text: 'app.logs.symptomsLogsList.advice.third.text_html',
    Picture: ChecklistPicture,
  },
  {
    title: 'app.logs.symptomsLogsList.advice.fourth.title',
    text: 'app.logs.symptomsLogsList.advice.fourth.text',
    Picture: ChecklistPicture,
  },
  {
    title: 'app.logs.symptomsLogsList.advice.fifth.title',
    text: 'app.logs.symptomsLogsList.advice.fifth.text',
    Picture: ChecklistPicture,
  },
]

/** The one of the cards whose turn it is today, for a list that has no logs to show. */
export function AdviceCard({ cards }: { cards: Advice[] }) {
  const { title, text, Picture } = cards[useSelector(getAdviceIndex) % cards.length]
  return (
    <View style={styles.card}>
      <Picture size={rem(50)} />
      <LocalisedText
        translationKey={title}
        marginTop={Spacing.l}
        textAlign="center"
        typography="h3"
      />
      <LocalisedText
        translationKey={text}
        marginTop={Spacing.s}
        textAlign="center"
        typography="description"
      />
    </View>
  )
}

const styles = StyleSheet.create({ card: { alignItems: 'center', marginTop: vrem(40) } })
