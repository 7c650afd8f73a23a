import { useDispatch } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { setSelectedReportSymptom } from '../../actions'
import type { ReportSymptom } from '../../answers'

export function useOpenSymptom() {
  const dispatch = useDispatch()
  return (symptom: ReportSymptom) => {
    dispatch(setSelectedReportSymptom(symptom))
    globalNavigate(Route.ReportsSymptomOverview)
  }
}
