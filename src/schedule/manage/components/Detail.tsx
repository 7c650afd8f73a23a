import { LocalisedText } from '@/ui/text/LocalisedText'
import type { LocalisedTextProps } from '@/ui/text/LocalisedText'

/** A line below the title of a card. */
export const Detail = (props: LocalisedTextProps) => (
  <LocalisedText typography="smallDescription" {...props} />
)
