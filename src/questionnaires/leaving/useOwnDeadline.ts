import { useIsFocused } from '@react-navigation/core'
import { useLayoutEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { getCurrentModal } from '@/core/modals/selectors'
import { setCurrentQuestionnaireEventId } from '../actions'
import { defaultQuestionnaireEventId } from '../standard/registry'

/** Lets the quit modal name this event's last day, also when a push has made another current. */
export function useOwnDeadline(eventId: string) {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const isQuitting = useSelector(getCurrentModal) === 'QUIT_QUESTIONNAIRE_MODAL' && isFocused

  useLayoutEffect(() => {
    if (isQuitting && eventId !== defaultQuestionnaireEventId)
      dispatch(setCurrentQuestionnaireEventId(eventId))
  }, [dispatch, eventId, isQuitting])
}
