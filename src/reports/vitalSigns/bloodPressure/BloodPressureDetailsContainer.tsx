import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { Route } from '@/core/navigation/routes'
import { getBloodPressureReportData } from '../../selectors'
import { ReadingsPage } from '../components/ReadingsPage'
import { BloodPressureChart } from './BloodPressureChart'
import { bloodPressureTestID, BloodPressureValue } from './BloodPressureValue'

export function BloodPressureDetailsContainer() {
  useScreenTracking(Route.ReportsBloodPressureDetails)
  const { allBloodPressureLogs } = useSelector(getBloodPressureReportData)
  return (
    <ReadingsPage
      kind="bloodPressure"
      logs={allBloodPressureLogs}
      summary={<BloodPressureChart bloodPressureLogs={allBloodPressureLogs} />}
      renderValue={(log) => <BloodPressureValue log={log} />}
      testIDOf={bloodPressureTestID}
    />
  )
}
