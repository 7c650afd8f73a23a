import type { LogEntry } from '@/tracking/log/types'
import { getBloodPressureType } from '@/tracking/vitalSigns/bloodPressure/bloodPressureType'
import { RowValue } from '../../components/ReportRow'

export const bloodPressureTestID = ({ data }: LogEntry) =>
  `bloodPressure-${data.systolic}/${data.diastolic}`

/** "120/80", in red when it is low or high. */
export function BloodPressureValue({ log }: { log: LogEntry }) {
  const { systolic = '', diastolic = '' } = log.data ?? {}
  return (
    <RowValue
      translationKey="app.logs.bloodPressureLogsList.itemValue"
      options={{ systolic, diastolic }}
      color={getBloodPressureType(diastolic, systolic) ? 'accent_red_1' : 'primary_purple'}
    />
  )
}
