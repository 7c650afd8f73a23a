import { useDispatch, useStore } from 'react-redux'

import type { WithQuestionnaire } from '../types'
import { getPreviousQuestionIndex } from './questionOrder'
import {
  deleteCustomQuestionnaireAnswerRequest,
  patchCustomQuestionnaireAnswerRequest,
  submitCustomQuestionnaireAnswerRequest,
} from './requests'
import {
  getCustomQuestionnaireEvent,
  getCustomQuestionnaireSpecQuestionsMap,
  getIsRequestActive,
} from './selectors'

/** The answers at the backend. Each step reads the store anew: a render may lag behind a reply. */
export function useSavedAnswers() {
  const dispatch = useDispatch()
  const store = useStore<WithQuestionnaire>()
  const event = () => getCustomQuestionnaireEvent(store.getState())
  const isBusy = () => getIsRequestActive(store.getState())

  return {
    save(questionId: string, answer: string | null, onSuccess: () => void) {
      if (isBusy()) return
      const { answersMap, questionnaireUserEventId } = event()
      const saved = answersMap[questionId]
      const saving = { answer, onSuccess }
      dispatch(
        saved
          ? patchCustomQuestionnaireAnswerRequest({ ...saving, answerId: saved.id })
          : submitCustomQuestionnaireAnswerRequest({
              ...saving,
              questionId,
              questionnaireUserEventId,
            }),
      )
    },

    /** Succeeds at once for a question without an answer. */
    remove(questionId: string, onSuccess: () => void) {
      if (isBusy()) return
      const answerId = event().answersMap[questionId]?.id
      if (answerId === undefined) onSuccess()
      else dispatch(deleteCustomQuestionnaireAnswerRequest({ answerId, questionId, onSuccess }))
    },

    lastAnsweredPosition: () =>
      getPreviousQuestionIndex(
        event().path,
        getCustomQuestionnaireSpecQuestionsMap(store.getState()),
      ),
  }
}
