import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'
import { useLocale } from '@/i18n/useLocale'
import { textScale } from '@/platform/textScale'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { typographyFontSizes } from '@/ui/theme/typography'

// A header keeps its height and its buttons, so that its title can't grow as other texts do.
const MAX_GROWTH = 1.2
// A longer title fills the room between the buttons as it is.
const LONGEST_THAT_GROWS = 21

export type HeaderTitle = {
  title?: TranslationKey
  /** Stands in place of the title: a date, or a name from the backend. */
  verbatimTitle?: string
}

export function HeaderTitleContainer({ title, verbatimTitle }: HeaderTitle) {
  useLocale()
  const text = verbatimTitle ?? (title ? I18n.t(title) : '')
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
