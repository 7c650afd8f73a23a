import { useLocale } from '@/i18n/useLocale'
import { textScale } from '@/platform/textScale'
import { shownText } from '@/ui/text/keyOrText'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { typographyFontSizes } from '@/ui/theme/typography'

// A header keeps its height and its buttons, so that its title can't grow as other texts do.
const MAX_GROWTH = 1.2
// A longer title fills the room between the buttons as it is.
const LONGEST_THAT_GROWS = 21

/** A screen's title: a translation key, or a text that is shown as it is. */
export function HeaderTitleContainer({ title }: { title: string }) {
  useLocale()
  const text = shownText(title)
  const growth = text.length > LONGEST_THAT_GROWS ? 1 : MAX_GROWTH

  return (
    <LocalisedText
      verbatim={text}
      typography="headerTitleStyle"
      role="heading"
      adjustsFontSizeToFit
      maxFontSizeMultiplier={growth}
      numberOfLines={1}
      style={{ fontSize: typographyFontSizes.extraLarge * Math.min(1, growth / textScale) }}
    />
  )
}
