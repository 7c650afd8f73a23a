import { useCallback } from 'react'
import { useDispatch } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import type { QuestionnaireItem } from '@/schedule/events/types'
import { setCurrentQuestionnaireEventId, setQuestionnaireLoadedFromScreen } from './actions'
import { getCustomQuestionnaireEventRequest } from './custom/requests'
import { isStandardQuestionnaire, questionnaireRoutesScheme } from './standard/registry'
import type { ReturnScreen } from './types'

/** Opens a scheduled questionnaire from a card on the given screen. */
export function useOpenQuestionnaire(from: ReturnScreen) {
  const dispatch = useDispatch()

  return useCallback(
    ({ questionnaireEventId, questionnaireType, questionnaireTypeId }: QuestionnaireItem) => {
      dispatch(setCurrentQuestionnaireEventId(questionnaireEventId))
      dispatch(setQuestionnaireLoadedFromScreen(from))
      if (questionnaireTypeId) {
        dispatch(getCustomQuestionnaireEventRequest({ questionnaireEventId }))
      } else if (isStandardQuestionnaire(questionnaireType)) {
        globalNavigate(questionnaireRoutesScheme[questionnaireType])
      }
    },
    [dispatch, from],
  )
}
