import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { getAllSortedQuestionnaires } from '@/questionnaires/selectors'
import { AllQuestionnaires } from './AllQuestionnaires'
import { useQuestionnairesRequest } from './useQuestionnairesRequest'

export function AllQuestionnairesContainer() {
  useQuestionnairesRequest()
  useScreenTracking('AllQuestionnaires')
  return <AllQuestionnaires questionnaires={useSelector(getAllSortedQuestionnaires)} />
}
