import { useSelector } from 'react-redux'

import { getSelectedTerritory } from '@/accounts/profile/selectors'
import { formatShortDate } from '@/core/time/formats'
import type { TextOptions, TranslationKey } from '@/i18n/types'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { RoundSansFont } from '@/ui/theme/fonts'
import { onOneLine } from '../formatters'
import { getReportPeriod } from '../selectors'

type Props = { text: TranslationKey; options?: TextOptions; format?: typeof formatShortDate }

const marked = { fontFamily: RoundSansFont.semiBold }

/** A sentence that names the first and the last day of the period. */
export function PeriodText({ text, options, format = formatShortDate }: Props) {
  const { startDate, endDate } = useSelector(getReportPeriod)
  const territory = useSelector(getSelectedTerritory)
  const dates = {
    startDate: onOneLine(format(startDate, territory)),
    endDate: onOneLine(format(endDate, territory)),
  }
  return (
    <LocalisedText
      translationKey={text}
      options={{ ...options, ...dates }}
      externalBindingStyles={[marked, marked]}
      typography="smallDescription"
    />
  )
}
