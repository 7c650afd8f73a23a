import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { Route } from '@/core/navigation/routes'
import type { LogEntry } from '@/tracking/log/types'
import { getBloodPressureType } from '@/tracking/vitalSigns/bloodPressure/bloodPressureType'
import { RowValue } from '../../components/ReportRow'
import { getBloodPressureReportData } from '../../selectors'
import { ReadingsPage } from '../components/ReadingsPage'
import { BloodPressureChart } from './BloodPressureChart'

function renderReading({ data }: LogEntry) {
  const { systolic = '', diastolic = '' } = data ?? {}
  return (
    <RowValue
      translationKey="app.logs.bloodPressureLogsList.itemValue"
      options={{ systolic, diastolic }}
      color={getBloodPressureType(diastolic, systolic) ? 'accent_red_1' : 'primary_purple'}
    />
  )
}

export function BloodPressureDetailsContainer() {
  useScreenTracking(Route.ReportsBloodPressureDetails)
  const { allBloodPressureLogs } = useSelector(getBloodPressureReportData)
  return (
    <ReadingsPage
      kind="bloodPressure"
      logs={allBloodPressureLogs}
      summary={<BloodPressureChart bloodPressureLogs={allBloodPressureLogs} />}
      renderValue={renderReading}
      testIDOf={({ data }) => `bloodPressure-${data?.systolic}/${data?.diastolic}`}
    />
  )
}
