import { useDispatch, useSelector } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { setSelectedReportSymptom } from '../actions'
import { getTopWorstSymptomsLogs } from '../selectors'
import { WorstSymptoms } from './WorstSymptoms'

export function WorstSymptomsContainer() {
  const dispatch = useDispatch()
  return (
    <WorstSymptoms
      worstSymptomsList={useSelector(getTopWorstSymptomsLogs)}
      onSeeAllPress={() => globalNavigate(Route.ReportsAllSymptoms)}
      onItemPress={(symptom) => {
        dispatch(setSelectedReportSymptom(symptom))
        globalNavigate(Route.ReportsSymptomOverview)
      }}
    />
  )
}
