import type { ComponentType, PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'

import { useHasFailed } from '@/core/requests/useHasFailed'
import type { TranslationKey } from '@/i18n/types'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem, vrem } from '@/ui/theme/units'
import { getAdviceIndex } from '../promptSelectors'
import { getLogsRequest } from '../requests'
import { getIsDayKnown } from '../selectors'

export type Advice = {
  title: TranslationKey
  text: TranslationKey
  Picture: ComponentType<{ size: number }>
}

type Props = PropsWithChildren<{ heading: TranslationKey; cards: Advice[] }>

/** The one of the cards whose turn it is today, for a day that is known to have no such logs. */
export function AdviceCard({ heading, cards, children }: Props) {
  const { title, text, Picture } = cards[useSelector(getAdviceIndex) % cards.length]
  const isKnown = useSelector(getIsDayKnown)
  if (useHasFailed(getLogsRequest) || !isKnown) return null
  return (
    <View style={styles.card}>
      <LocalisedText
        translationKey={heading}
        marginBottom={vrem(40)}
        role="heading"
        textAlign="center"
        typography="h1"
      />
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
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingHorizontal: Spacing.screenX },
})
