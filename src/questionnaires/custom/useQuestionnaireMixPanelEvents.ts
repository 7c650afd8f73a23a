import { useMemo } from 'react'
import { useDispatch } from 'react-redux'

import { trackMixpanelDuration } from '@/core/analytics/actions'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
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
  const trackEvent = useTrackEvent()

  return useMemo(() => {
    const onMixPanelEnterQuestion: QuestionPageReporter = (type, properties) => {
      const page = QUESTIONNAIRE_MIXPANEL_PAGE_NAMES[type]
      if (!page) return
      dispatch(trackMixpanelDuration({ eventName: `stayedOnQuestionnaire${page}` }))
      trackEvent(`openedQuestionnaire${page}`, properties)
    }
    const onMixPanelLeaveQuestion: QuestionPageReporter = (type, properties) => {
      const page = QUESTIONNAIRE_MIXPANEL_PAGE_NAMES[type]
      if (page) trackEvent(`stayedOnQuestionnaire${page}`, properties)
    }
    return { onMixPanelEnterQuestion, onMixPanelLeaveQuestion }
  }, [dispatch, trackEvent])
}
