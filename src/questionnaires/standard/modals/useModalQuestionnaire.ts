import { useDispatch, useSelector } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { closeModal } from '@/core/modals/actions'
import { IN_BACKGROUND } from '@/core/requests/steering'
import {
  sendAnswers,
  setBN20AnswerValue,
  setCurrentQuestionnaireEventId,
  setQuestionnaireAnswerValue,
  setStep,
} from '../../actions'
import { getAllQuestionnairesRequest } from '../../requests'
import { getAnswerOf, getStepOf } from '../../selectors'
import type { WithQuestionnaire } from '../../types'
import { toAnswerLog } from '../answerLogs'
import {
  defaultQuestionnaireEventId as questionnaireEventId,
  questionOf,
  supportedQuestionnaires,
} from '../registry'
import { useSentAnswers } from './useSentAnswers'

const events = {
  EQ5D: { started: 'startedQuestionnaire', closed: 'closedQuestionnaireModal' },
  BN20: { started: 'startedBN20Questionnaire', closed: 'closedBN20QuestionnaireModal' },
}

export type ModalQuestionnaireId = keyof typeof events

/** A questionnaire that a push has opened. It moves on at once, and returns to a failed answer. */
export function useModalQuestionnaire(id: ModalQuestionnaireId) {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const scheme = supportedQuestionnaires[id]
  const { send, failedSteps, areAllAccepted } = useSentAnswers()
  const reached = useSelector((state: WithQuestionnaire) => getStepOf(state, questionnaireEventId))
  const step = Math.min(reached, ...failedSteps)
  const answer = useSelector((state: WithQuestionnaire) =>
    getAnswerOf(state, questionnaireEventId, step),
  )
  const question = questionOf(scheme[step])

  const goToStep = (next: number) => dispatch(setStep({ step: next, questionnaireEventId }))

  function onSelectAnswer(value: number) {
    const place = { questionnaireEventId, questionIndex: step }
    dispatch(
      id === 'BN20' && question
        ? setBN20AnswerValue({
            ...place,
            answerIndex: value,
            logTypeIdentifier: question.logTypeIdentifier,
          })
        : setQuestionnaireAnswerValue({ ...place, answer: value }),
    )
  }

  function onNextPress(onDone?: () => void) {
    onDone?.()
    if (step === 0) trackEvent(events[id].started)
    dispatch(getAllQuestionnairesRequest(IN_BACKGROUND))
    goToStep(step + 1)
    if (question && answer !== undefined)
      send(step, toAnswerLog(question, answer, questionnaireEventId, new Date()))
    else if (id === 'BN20') dispatch(sendAnswers({ answersList: [] }))
  }

  function finish() {
    // A screen beneath, or the next modal, may share the default event and must not find these answers.
    dispatch(setCurrentQuestionnaireEventId(questionnaireEventId))
    dispatch(closeModal(`${id}_MODAL`))
  }

  function close() {
    finish()
    trackEvent(events[id].closed, { Step: step })
  }

  return {
    stepProps: {
      scheme,
      currentStep: step,
      selectedAnswer: answer,
      onSelectAnswer,
      onNextPress,
      onBackPress: () => goToStep(step - 1),
    },
    isPastLastStep: step >= scheme.length,
    areAllAccepted,
    finish,
    close,
  }
}
