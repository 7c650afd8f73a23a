import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { CARD_PADDING } from '@/ui/cards/cardFrame'
import { PressableCard } from '@/ui/cards/PressableCard'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { rem, TOUCH_SIZE } from '@/ui/theme/units'
import { messages } from '../flowTexts'
import type { OfferedFlow } from '../types'

type Props = { flow: OfferedFlow; onOpen: () => void; onRemove: () => void }

export function SavedChatCard({ flow, onOpen, onRemove }: Props) {
  const options = { item: flow }
  return (
    <View>
      <PressableCard onPress={onOpen} style={styles.card} testID={`savedChat-${flow}`}>
        <LocalisedText
          translationKey="app.chats.saved.title"
          options={options}
          typography="h3"
          style={styles.title}
        />
        <LocalisedText
          translationKey={messages[flow]}
          typography="smallDescription"
          numberOfLines={2}
        />
        <LocalisedText
          translationKey="app.chats.saved.footer"
          options={options}
          typography="smallDescriptionItalic"
          color="primary_purple"
        />
      </PressableCard>
      <CloseButton
        label={I18n.t('app.chats.saved.remove', options)}
        onPress={onRemove}
        size={rem(16)}
        style={styles.cross}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  card: { gap: rem(8), padding: CARD_PADDING },
  title: { marginRight: TOUCH_SIZE - CARD_PADDING },
  cross: { position: 'absolute', top: rem(4), right: rem(2) },
})
