import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { Route } from '@/core/navigation/routes'
import { BackToReports } from '../../components/BackToReports'
import { DetailsPage } from '../../details/DetailsPage'
import { PeriodText } from '../../details/PeriodText'
import { getSleepReport } from '../../selectors'
import { SleepDay } from './SleepDay'

export function SleepDetailsContainer() {
  useScreenTracking(Route.ReportsSleepDetails)
  const { groupedSleepList } = useSelector(getSleepReport)
  return (
    <DetailsPage
      header={<PeriodText text="app.reports.sleepDetails.title_html" />}
      rows={groupedSleepList}
      keyOf={({ date }) => date}
      renderRow={({ date, data }) => <SleepDay date={date} logs={data} />}
      empty={{ text: 'app.reports.worstSymptoms.empty', list: 'sleep' }}
      below={<BackToReports title="app.reports.sleepDetails.back" />}
    />
  )
}
