import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { Route } from '@/core/navigation/routes'
import { useHasFailed } from '@/core/requests/useHasFailed'
import { CalendarContainer } from '../calendar/CalendarContainer'
import { CardColumn } from '../components/ReportPage'
import { PeriodPage } from '../period/PeriodPage'
import { useFreshPeriod } from '../period/usePeriodReset'
import { getReportsRequest } from '../requests'
import { getIsReportEmpty } from '../selectors'
import { BloodPressure } from '../vitalSigns/bloodPressure/BloodPressure'
import { Temperature } from '../vitalSigns/temperature/Temperature'
import { Weight } from '../vitalSigns/weight/Weight'
import { Wellbeing } from '../wellbeing/Wellbeing'
import { Medications } from './Medications'
import { NothingReported } from './NothingReported'
import { Sleep } from './Sleep'
import { TopActivitiesContainer } from './TopActivitiesContainer'
import { WorstSymptomsContainer } from './WorstSymptomsContainer'

/** The first screen of the Reports tab: a card for each kind of log over the period. */
export function Reports() {
  useScreenTracking(Route.ReportsRoot)
  useFreshPeriod()
  const isEmpty = useSelector(getIsReportEmpty)
  const hasFailed = useHasFailed(getReportsRequest)

  return (
    <PeriodPage>
      <CardColumn testID="reportsScrollView">
        {isEmpty ? !hasFailed && <NothingReported /> : <WorstSymptomsContainer />}
        <CalendarContainer />
        {!isEmpty && (
          <>
            <Wellbeing />
            <Temperature />
            <Weight />
            <TopActivitiesContainer />
            <Sleep />
            <BloodPressure />
            <Medications />
          </>
        )}
      </CardColumn>
    </PeriodPage>
  )
}
