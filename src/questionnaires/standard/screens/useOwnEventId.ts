import { useIsFocused } from '@react-navigation/core'
import { useLayoutEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { getCurrentModal } from '@/core/modals/selectors'
import { setCurrentQuestionnaireEventId } from '../../actions'
import { getCurrentQuestionnaireEventId } from '../../selectors'
import { defaultQuestionnaireEventId } from '../registry'

/** The event that the screen was opened with, also once a push has made another the current one. */
export function useOwnEventId() {
  const dispatch = useDispatch()
  const [eventId] = useState(useSelector(getCurrentQuestionnaireEventId))
  const isFocused = useIsFocused()
  const isQuitting = useSelector(getCurrentModal) === 'QUIT_QUESTIONNAIRE_MODAL' && isFocused

  // The quit modal names the last day of the current event.
  useLayoutEffect(() => {
    if (isQuitting && eventId !== defaultQuestionnaireEventId)
      dispatch(setCurrentQuestionnaireEventId(eventId))
  }, [dispatch, eventId, isQuitting])

  return eventId
}
