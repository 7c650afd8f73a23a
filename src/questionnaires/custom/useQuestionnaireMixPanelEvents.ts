import { useMemo } from 'react'
import { useDispatch } from 'react-redux'

import { trackMixpanelDuration, trackMixpanelEvent } from '@/core/analytics/actions'
import type { CustomQuestionType, QuestionPageReporter } from './types'

const QUESTIONNAIRE_MIXPANEL_PAGE_NAMES: Record<CustomQuestionType, string> = {
  choice: 'SingleSelect',
  multipleStringChoice: 'MultiSelect',
  date: 'Date',
  freeText: 'Freetext',
  helpText: 'Helptext',
  range: 'Range',
}

/** Reports the question pages that the user enters and leaves; one of an unknown type has no name. */
export function useQuestionnaireMixPanelEvents() {
  const dispatch = useDispatch()

  return useMemo(() => {
    const onMixPanelEnterQuestion: QuestionPageReporter = (type, properties) => {
      const page = QUESTIONNAIRE_MIXPANEL_PAGE_NAMES[type]
      if (!page) return
      dispatch(trackMixpanelDuration({ eventName: `stayedOnQuestionnaire${page}` }))
      dispatch(trackMixpanelEvent({ eventName: `openedQuestionnaire${page}`, properties }))
    }
    const onMixPanelLeaveQuestion: QuestionPageReporter = (type, properties) => {
      const page = QUESTIONNAIRE_MIXPANEL_PAGE_NAMES[type]
      if (page)
        dispatch(trackMixpanelEvent({ eventName: `stayedOnQuestionnaire${page}`, properties }))
    }
    return { onMixPanelEnterQuestion, onMixPanelLeaveQuestion }
  }, [dispatch])
}
