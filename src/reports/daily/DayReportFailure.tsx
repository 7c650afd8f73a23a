import { useDispatch, useSelector } from 'react-redux'

import { LoadFailure } from '@/ui/screen/LoadFailure'
import { getDailyReportsRequest } from '../requests'
import { getSelectedDay, getSelectedDayUnread } from './selectors'

/** A day opens once its report has come, of which a part may yet be missing. */
export function DayReportFailure() {
  const dispatch = useDispatch()
  const date = useSelector(getSelectedDay)
  const isWhole = useSelector(getSelectedDayUnread).length === 0
  if (!date || isWhole) return null
  return (
    <LoadFailure
      onRetry={() => dispatch(getDailyReportsRequest({ date }))}
      text="app.reports.dailyReport.notLoaded"
    />
  )
}
