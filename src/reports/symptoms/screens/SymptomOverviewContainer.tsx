import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { getReportsRequest } from '../../requests'
import { getReportPeriod, getSelectedSymptom } from '../../selectors'
import { SymptomOverview } from './SymptomOverview'

export function SymptomOverviewContainer() {
  useScreenTracking('SymptomOverview')
  const dispatch = useDispatch()
  const period = useSelector(getReportPeriod)

  // The picker asks only while the screen is in front.
  useEffect(() => {
    dispatch(getReportsRequest(period))
  }, [dispatch, period])

  return <SymptomOverview symptom={useSelector(getSelectedSymptom)} />
}
