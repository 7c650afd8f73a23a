import { LocalisedText } from '@/ui/text/LocalisedText'
import type { LocalisedTextProps } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'

/** A line of text below the heading of a modal. */
export const LogLine = (props: LocalisedTextProps) => (
  <LocalisedText typography="description" marginTop={Spacing.xs} textAlign="center" {...props} />
)
