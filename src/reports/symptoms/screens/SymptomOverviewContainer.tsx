import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { getSelectedSymptom } from '../../selectors'
import { SymptomOverview } from './SymptomOverview'

export function SymptomOverviewContainer() {
  useScreenTracking('SymptomOverview')
  return <SymptomOverview symptom={useSelector(getSelectedSymptom)} />
}
