import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { getAllQuestionnairesRequest } from '@/questionnaires/requests'
import { getAllSortedQuestionnaires } from '@/questionnaires/selectors'
import { AllQuestionnaires } from './AllQuestionnaires'

export function AllQuestionnairesContainer() {
  useScreenTracking('AllQuestionnaires')
  const dispatch = useDispatch()
  useEffect(() => void dispatch(getAllQuestionnairesRequest()), [dispatch])
  return <AllQuestionnaires questionnaires={useSelector(getAllSortedQuestionnaires)} />
}
