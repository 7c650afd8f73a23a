import { boolean, date, fieldsOf, isRecord, or, record } from '@/core/reading/readers'
import type { Faults } from '@/core/reading/readers'
import { emptyPeriodAnswer } from '../answers'
import { aPeriodReport } from '../readers'
import type { ReportPeriod, ReportsState } from '../types'
import { periodReportOf } from './periodReport'

/** The answer that the report was made of, as far as the stored fields still tell it. */
const answerOf = ({
  temperature,
  weight,
  sleep,
  bloodPressure,
  ...report
}: Partial<ReportsState>) => ({
  symptoms: report.worstSymptomsList,
  activities: report.topActivitiesList,
  steps: report.totalStepsList,
  stepsTotal: report.stepsTotal,
  days: report.calendar,
  temperatures: temperature && [
    { items: temperature.allTemperatureLogs, avg: temperature.average },
  ],
  weights: weight && [
    { items: weight.allWeightLogs, avg: weight.average, unit: weight.averageUnit },
  ],
  sleep: sleep && [
    {
      items: sleep.allSleepLogs,
      avgScore: sleep.averageScore,
      avgSleepDuration: sleep.averageDuration,
    },
  ],
  bloodPressures: bloodPressure && [
    { items: bloodPressure.allBloodPressureLogs, avg: bloodPressure.average },
  ],
  medicationAdherence: report.medications && {
    ...report.medications,
    medications: report.medications.medicationsList,
  },
})

const ownFields = fieldsOf<ReportsState>({
  isReportsSummaryNotificationVisible: or(boolean, null),
  reportedPeriod: record<ReportPeriod>({ startDate: date, endDate: date }),
})

/** A report is made anew, so that its figures are those of the logs that could be read. */
export function storedReport(stored: unknown, faults: Faults) {
  if (!isRecord(stored)) return undefined
  const answer = aPeriodReport(answerOf(stored), faults) ?? emptyPeriodAnswer
  return { ...ownFields(stored, faults), ...periodReportOf(answer) } as ReportsState
}
