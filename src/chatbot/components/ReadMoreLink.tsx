import { StyleSheet } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { TextLink } from '@/ui/buttons/TextLink'

/** Unfolds, or folds away, the rest of a long message. */
export const ReadMoreLink = (props: { title: TranslationKey; onPress: () => void }) => (
  <TextLink
    {...props}
    role="button"
    typography="smallDescriptionSemiBoldItalic"
    color="primary_purple"
    style={styles.link}
  />
)

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
})
