import type { TranslationKey } from '@/i18n/types'
import { defaultTopMargin } from '@/ui/inputs/inputSizes'
import { LocalisedText } from '@/ui/text/LocalisedText'

/** Stands above the fields that answer it. */
export const Question = ({ text }: { text: TranslationKey }) => (
  <LocalisedText
    translationKey={text}
    typography="description"
    marginTop={defaultTopMargin}
    role="heading"
  />
)
