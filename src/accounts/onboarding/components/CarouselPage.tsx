import type { ComponentType } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem, vrem } from '@/ui/theme/units'

type Props = { Picture: ComponentType; title: TranslationKey; text: TranslationKey; width: number }

export const CarouselPage = ({ Picture, title, text, width }: Props) => (
  <View style={[styles.card, { width }]}>
    <View style={styles.picture}>
      <Picture />
    </View>
    <ScrollView style={styles.texts} contentContainerStyle={styles.textsContent}>
      <LocalisedText translationKey={title} typography="h1" color="primary_purple" role="heading" />
      <LocalisedText translationKey={text} typography="description" marginTop={vrem(8)} />
    </ScrollView>
  </View>
)

const styles = StyleSheet.create({
  card: {
    height: '100%',
    backgroundColor: appColors.background_white,
    borderRadius: rem(20),
    overflow: 'hidden',
  },
  picture: {
    flex: 1,
    minHeight: '25%',
    padding: rem(12),
    backgroundColor: appColors.background_plum_2,
  },
  texts: { flexGrow: 0, flexShrink: 1 },
  textsContent: { padding: rem(30) },
})
