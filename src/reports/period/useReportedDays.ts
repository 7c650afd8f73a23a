import { useSelector } from 'react-redux'

import { formatShortDate, onOneLine } from '@/core/time/formats'
import { getSelectedTerritory } from '@/i18n/selectors'
import { getReportedPeriod } from '../selectors'

/** The first and the last day of the report on show, for a sentence. */
export function useReportedDays(format = formatShortDate) {
  const { startDate, endDate } = useSelector(getReportedPeriod)
  const territory = useSelector(getSelectedTerritory)
  return {
    startDate: onOneLine(format(startDate, territory)),
    endDate: onOneLine(format(endDate, territory)),
  }
}
