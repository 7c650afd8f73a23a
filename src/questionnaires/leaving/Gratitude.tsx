import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

import type { TextOptions, TranslationKey } from '@/i18n/types'
import { useLatestCallback } from '@/ui/hooks/useLatestCallback'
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
  const finish = useLatestCallback(onRead)
  useEffect(() => {
    const timer = setTimeout(finish, READING_TIME)
    return () => clearTimeout(timer)
  }, [finish])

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
    paddingVertical: rem(40),
  },
})
