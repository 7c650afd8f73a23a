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

const AT = 'app.logs.symptomsLogsList.advice'

export const logSymptomsAdvice: Advice[] = [
  { title: `${AT}.first.title`, text: `${AT}.first.text`, Picture: PatternsPicture },
  { title: `${AT}.second.title`, text: `${AT}.second.text`, Picture: CommunicationPicture },
  { title: `${AT}.third.title`, text: `${AT}.third.text_html`, Picture: ChecklistPicture },
  { title: `${AT}.fourth.title`, text: `${AT}.fourth.text`, Picture: ChecklistPicture },
  { title: `${AT}.fifth.title`, text: `${AT}.fifth.text`, Picture: ChecklistPicture },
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
