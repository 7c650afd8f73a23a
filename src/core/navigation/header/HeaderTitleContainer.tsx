import { StyleSheet } from 'react-native'

import { textScale } from '@/platform/textScale'
import { keyOrText } from '@/ui/text/keyOrText'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { typographyFontSizes } from '@/ui/theme/typography'

// A header keeps its height and its buttons, so that its title can't grow as other texts do.
const MAX_GROWTH = 1.2

/** A screen's title: a translation key, or a text that is shown as it is. */
export const HeaderTitleContainer = ({ title }: { title: string }) => (
  <LocalisedText
    {...keyOrText(title)}
    typography="headerTitleStyle"
    role="heading"
    adjustsFontSizeToFit
    maxFontSizeMultiplier={MAX_GROWTH}
    numberOfLines={1}
    style={styles.title}
  />
)

const styles = StyleSheet.create({
  title: { fontSize: typographyFontSizes.extraLarge * Math.min(1, MAX_GROWTH / textScale) },
})
