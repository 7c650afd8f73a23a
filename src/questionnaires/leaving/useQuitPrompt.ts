import { useCallback } from 'react'
import { useDispatch } from 'react-redux'

import { trackMixpanelEvent } from '@/core/analytics/actions'
import { setCurrentModal } from '@/core/modals/actions'
import { useCustomHardwareBackButton } from '@/core/navigation/useCustomHardwareBackButton'

/** What going back does in a questionnaire: it asks first. */
export function useQuitPrompt() {
  const dispatch = useDispatch()
  return useCallback(() => {
    dispatch(trackMixpanelEvent({ eventName: 'QuestionnaireQuitModal' }))
    dispatch(setCurrentModal('QUIT_QUESTIONNAIRE_MODAL'))
  }, [dispatch])
}

export const useQuestionnaireBackHandler = () =>
  useCustomHardwareBackButton({ onBackEvent: useQuitPrompt() })
