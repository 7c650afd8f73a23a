import type { formatShortDate } from '@/core/time/formats'
import type { TextOptions, TranslationKey } from '@/i18n/types'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { RoundSansFont } from '@/ui/theme/fonts'
import { useReportedDays } from '../period/useReportedDays'

type Props = { text: TranslationKey; options?: TextOptions; format?: typeof formatShortDate }

const marked = { fontFamily: RoundSansFont.semiBold }

/** A sentence that names the first and the last day of the period. */
export function PeriodText({ text, options, format }: Props) {
  const dates = useReportedDays(format)
  return (
    <LocalisedText
      translationKey={text}
      options={{ ...options, ...dates }}
      externalBindingStyles={[marked, marked]}
      typography="smallDescription"
    />
  )
}
