import { StyleSheet, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { BookPicture } from '@/ui/pictures/BookPicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem, vrem } from '@/ui/theme/units'

/** Stands where there are no articles to show. */
export const LibraryNotice = ({ text, testID }: { text: TranslationKey; testID?: string }) => (
  <View style={styles.notice} testID={testID}>
    <BookPicture size={rem(140)} />
    <LocalisedText
      translationKey={text}
      typography="description"
      textAlign="center"
      style={styles.text}
    />
  </View>
)

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: VerticalSpacing.l, marginTop: vrem(100) },
  text: { maxWidth: '70%' },
})
