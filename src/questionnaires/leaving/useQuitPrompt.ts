import { useCallback } from 'react'
import { useDispatch } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { setCurrentModal } from '@/core/modals/actions'

/** What going back does in a questionnaire: it asks first. */
export function useQuitPrompt() {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  return useCallback(() => {
    trackEvent('QuestionnaireQuitModal')
    dispatch(setCurrentModal('QUIT_QUESTIONNAIRE_MODAL'))
  }, [dispatch, trackEvent])
}
