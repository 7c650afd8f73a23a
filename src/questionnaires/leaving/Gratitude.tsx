import { StyleSheet, View } from 'react-native'

import type { TextOptions, TranslationKey } from '@/i18n/types'
import { useTimeout } from '@/ui/hooks/useTimeout'
import { ThankYouPicture } from '@/ui/pictures/ThankYouPicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

const READING_TIME = 4000

type Props = {
  title: TranslationKey
  text: TranslationKey
  options?: TextOptions
  /** Called once there has been time to read it. */
  onRead: () => void
}

export function Gratitude({ title, text, options, onRead }: Props) {
  useTimeout(onRead, READING_TIME)

  return (
    <View style={styles.page}>
      <ThankYouPicture size={rem(140)} />
      <LocalisedText
        translationKey={title}
        options={options}
        typography="h1"
        textAlign="center"
        role="heading"
      />
      <LocalisedText translationKey={text} typography="description" textAlign="center" />
    </View>
  )
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.m,
  },
})
