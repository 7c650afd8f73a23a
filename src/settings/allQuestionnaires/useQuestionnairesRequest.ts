import { useEffect } from 'react'
import { useDispatch } from 'react-redux'

import { getAllQuestionnairesRequest } from '@/questionnaires/requests'

/** Fetches the answered questionnaires once, as the screen opens. */
export function useQuestionnairesRequest() {
  const dispatch = useDispatch()
  useEffect(() => {
    dispatch(getAllQuestionnairesRequest())
  }, [dispatch])
}
