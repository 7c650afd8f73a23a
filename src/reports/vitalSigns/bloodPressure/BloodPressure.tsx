import { useSelector } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { ReportCard } from '../../components/ReportCard'
import { NoLogs } from '../../period/NoLogs'
import { getBloodPressureReportData } from '../../selectors'
import { BloodPressureChart } from './BloodPressureChart'

export function BloodPressure() {
  const { isEmpty, average, allBloodPressureLogs } = useSelector(getBloodPressureReportData)
  const { diastolic = 0, systolic = 0 } = average ?? {}
  return (
    <ReportCard
      title="app.reports.bloodPressure.title"
      headerTestID={`bloodPressureAvg-${Number(diastolic)}/${Number(systolic)}`}
      link={
        !isEmpty && {
          text: 'app.reports.bloodPressure.seeAll',
          onPress: () => globalNavigate(Route.ReportsBloodPressureDetails),
          testID: 'seeAllBloodPressure',
        }
      }
    >
      {isEmpty ? (
        <NoLogs list="bloodPressures" translationKey="app.reports.bloodPressure.empty" />
      ) : (
        <BloodPressureChart bloodPressureLogs={allBloodPressureLogs} />
      )}
    </ReportCard>
  )
}
