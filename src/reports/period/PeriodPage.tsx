import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { useHasFailed } from '@/core/requests/useHasFailed'
import { LoadFailure } from '@/ui/screen/LoadFailure'
import { Spinner } from '@/ui/screen/Spinner'
import { Spacing } from '@/ui/theme/spacing'
import { ReportPage } from '../components/ReportPage'
import { getReportsRequest } from '../requests'
import { getHasReport, getReportPeriod } from '../selectors'
import { ReportsDatePicker } from './ReportsDatePicker'
import { useReportedDays } from './useReportedDays'

/** The last report stays on show, and must not pass for that of the days chosen above it. */
function ReportFailure({ hasReport }: { hasReport: boolean }) {
  const dispatch = useDispatch()
  const period = useSelector(getReportPeriod)
  return (
    <LoadFailure
      onRetry={() => dispatch(getReportsRequest(period))}
      options={useReportedDays()}
      style={styles.failure}
      text={hasReport ? 'app.reports.notUpdated' : undefined}
    />
  )
}

/** The period over its figures. Before the first report there are none, not even "no logs". */
export function PeriodPage({ children }: PropsWithChildren) {
  const hasReport = useSelector(getHasReport)
  const hasFailed = useHasFailed(getReportsRequest)
  return (
    <ReportPage>
      <ReportsDatePicker />
      {hasFailed && <ReportFailure hasReport={hasReport} />}
      {hasReport ? children : !hasFailed && <Spinner />}
    </ReportPage>
  )
}

const styles = StyleSheet.create({ failure: { marginBottom: Spacing.s } })
