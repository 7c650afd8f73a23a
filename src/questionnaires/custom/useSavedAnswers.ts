import { useDispatch, useStore } from 'react-redux'

import type { WithQuestionnaire } from '../types'
import { getPreviousQuestionIndex } from './questionOrder'
import {
  deleteCustomQuestionnaireAnswerRequest,
  patchCustomQuestionnaireAnswerRequest,
  rereadCustomQuestionnaireAnswersRequest,
  submitCustomQuestionnaireAnswerRequest,
} from './requests'
import {
  getCustomQuestionnaireEvent,
  getCustomQuestionnaireSpecQuestionsMap,
  getIsRequestActive,
  getShownAnswer,
} from './selectors'
import type { OpenCustomEvent } from './types'

type OnEnd = (hasSucceeded: boolean) => void

/** The answers at the backend. Each step reads the store anew: a render may lag behind a reply. */
export function useSavedAnswers() {
  const dispatch = useDispatch()
  const store = useStore<WithQuestionnaire>()
  const event = () => getCustomQuestionnaireEvent(store.getState())

  /**
   * After a failure or an empty reply only the backend knows the answers: it is asked first. One that
   * another phone has given meanwhile is shown then, and changes only at the next press.
   */
  function whenSure(questionId: string, onEnd: OnEnd, change: (event: OpenCustomEvent) => void) {
    if (getIsRequestActive(store.getState())) return
    const { isInDoubt, questionnaireUserEventId: questionnaireEventId } = event()
    if (!isInDoubt) return change(event())
    const shownAnswer = () => getShownAnswer(questionId)(store.getState())
    const seen = shownAnswer()
    const onReread = (hasSucceeded: boolean) => {
      if (!hasSucceeded) return onEnd(false)
      // The user may have quit meanwhile, and opened another.
      if (event().questionnaireUserEventId !== questionnaireEventId) return
      const isUnseen = shownAnswer() !== null && shownAnswer() !== seen
      if (!isUnseen) change(event())
    }
    dispatch(rereadCustomQuestionnaireAnswersRequest({ questionnaireEventId, onEnd: onReread }))
  }

  return {
    save: (questionId: string, answer: string | null, onEnd: OnEnd) =>
      whenSure(questionId, onEnd, ({ answersMap, questionnaireUserEventId }) => {
        const saved = answersMap[questionId]
        const saving = { answer, onEnd }
        dispatch(
          saved
            ? patchCustomQuestionnaireAnswerRequest({ ...saving, answerId: saved.id })
            : submitCustomQuestionnaireAnswerRequest({
                ...saving,
                questionId,
                questionnaireUserEventId,
              }),
        )
      }),

    /** Sends no removal for a question without an answer. */
    remove: (questionId: string, onEnd: OnEnd) =>
      whenSure(questionId, onEnd, ({ answersMap }) => {
        const answerId = answersMap[questionId]?.id
        if (answerId === undefined) return onEnd(true)
        dispatch(deleteCustomQuestionnaireAnswerRequest({ answerId, questionId, onEnd }))
      }),

    lastAnsweredPosition: () =>
      getPreviousQuestionIndex(
        event().path,
        getCustomQuestionnaireSpecQuestionsMap(store.getState()),
      ),
  }
}
