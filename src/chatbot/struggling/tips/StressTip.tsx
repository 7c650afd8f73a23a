import { useState } from 'react'
import type { ComponentType } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { cardFrame } from '@/ui/cards/cardFrame'
import { LocalisedText } from '@/ui/text/LocalisedText'
import type { LocalisedTextProps } from '@/ui/text/LocalisedText'
import { textSize } from '@/ui/theme/typography'
import { rem, vrem } from '@/ui/theme/units'
import { useStepShield } from '@/ui/touch/useStepShield'
import { ChatText } from '../../components/ChatText'
import { TipPicture } from '../pictures/TipPicture'

type Ordinal = 'first' | 'second' | 'third' | 'fourth' | 'fifth'

type Props = {
  texts: `app.chats.strugglingArticles.${Ordinal}`
  Motif: ComponentType
  width: number
}

const TipText = (props: LocalisedTextProps) => <LocalisedText {...props} style={styles.text} />

/** A card that opens in its place, and closes again. */
export function StressTip({ texts, Motif, width }: Props) {
  const [isExpanded, setIsExpanded] = useState(false)
  useStepShield(isExpanded)
  return (
    <View style={[cardFrame.card, styles.card, { width }]}>
      <View style={styles.cover}>
        <TipPicture>
          <Motif />
        </TipPicture>
        <ChatText translationKey={`${texts}.title`} color="primary_white" font="semiBold" />
      </View>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        style={styles.body}
      >
        <TipText
          translationKey="app.chats.strugglingFearAnxietyArticle.source"
          font="regularItalic"
        />
        <TipText translationKey={`${texts}.highlight`} font="semiBold" />
        <TipText translationKey={`${texts}.text`} numberOfLines={isExpanded ? undefined : 3} />
        {isExpanded ? (
          <>
            <TipText translationKey={`${texts}.listTitle`} font="semiBold" />
            <TipText translationKey={`${texts}.listText1`} />
            <TipText translationKey={`${texts}.listText2`} />
          </>
        ) : (
          <TipText
            translationKey="app.chats.strugglingFearAnxietyArticle.continue"
            color="primary_purple"
            font="semiBoldItalic"
          />
        )}
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { alignSelf: 'flex-start' },
  cover: {
    justifyContent: 'flex-end',
    height: rem(120),
    paddingBottom: rem(10),
    paddingLeft: rem(24),
  },
  body: { gap: rem(10), minHeight: vrem(160), padding: rem(24) },
  text: { fontSize: textSize(14), lineHeight: textSize(20) },
})
