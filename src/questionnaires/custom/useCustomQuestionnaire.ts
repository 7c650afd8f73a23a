import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { trackMixpanelDuration } from '@/core/analytics/actions'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { setCurrentModal } from '@/core/modals/actions'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import type { ScreenProps } from '@/core/navigation/types'
import { reloadTodaySchedule } from '@/schedule/events/actions'
import { useSaveShield } from '@/ui/touch/useSaveShield'
import { useStepShield } from '@/ui/touch/useStepShield'
import { useQuitPrompt } from '../leaving/useQuitPrompt'
import { enteredQuestion, keepUnsentAnswer, leftQuestion } from './actions'
import { restoreAnswer, toAnswerText } from './formAnswer'
import { getNextQuestionIndex } from './questionOrder'
import {
  getCustomQuestionnaireEventId,
  getCustomQuestionnaireSpec,
  getIsBranchingEnabledInCustomQuestionnaire,
  getIsRequestActive,
  getShownAnswer,
  getUnsentAnswers,
} from './selectors'
import type { CustomQuestionnaireQuestion, QuestionAnswer } from './types'
import { useSavedAnswers } from './useSavedAnswers'

/** The question on screen with its answer, and what each button does. */
export function useCustomQuestionnaire({
  navigation,
  route,
}: ScreenProps<'QuestionnaireCustomForm'>) {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const { title, questions } = useSelector(getCustomQuestionnaireSpec)
  const questionnaireEventId = useSelector(getCustomQuestionnaireEventId)
  const unsentAnswers = useSelector(getUnsentAnswers)
  const isBranching = useSelector(getIsBranchingEnabledInCustomQuestionnaire)
  const isBusy = useSelector(getIsRequestActive)
  const savedAnswers = useSavedAnswers()
  const [currentQuestionIndex, setCurrentQuestionIndex] = useState(route.params.questionIndex)
  const [hasFailedToLeave, setHasFailedToLeave] = useState(false)
  const currentQuestion = questions.at(currentQuestionIndex)
  const shownAnswer = useSelector(getShownAnswer(currentQuestion?.id))
  const askToQuit = useQuitPrompt()
  useStepShield(currentQuestionIndex)
  useSaveShield(currentQuestionIndex === questions.length - 1)

  // A form that was left stays mounted, while the store goes on to another questionnaire.
  if (!currentQuestion) return undefined
  const { id, type, index } = currentQuestion
  const isLast = index === questions.length
  const isUnsent = unsentAnswers?.[id] !== undefined
  const questionAnswer = restoreAnswer(currentQuestion, shownAnswer)

  const about = (question: CustomQuestionnaireQuestion) => ({
    'Questionnaire name': title,
    'Questionnaire number': question.index,
  })
  const keep = (answer: QuestionAnswer) => {
    const given = { questionId: id, answer: toAnswerText(answer) }
    dispatch(keepUnsentAnswer({ questionnaireEventId, ...given }))
  }
  const reloadSchedule = () => dispatch(reloadTodaySchedule())
  const leaveQuestion = () => dispatch(leftQuestion({ type, properties: about(currentQuestion) }))

  // A user who has left while an answer was on its way must not be led back by its reply.
  const moveTo = (position: number) => {
    if (!navigation.isFocused()) return
    leaveQuestion()
    setCurrentQuestionIndex(position)
    setHasFailedToLeave(false)
    const next = questions[position]
    dispatch(enteredQuestion({ type: next.type, properties: about(next) }))
  }
  const goOn = () => moveTo(getNextQuestionIndex(questionAnswer, currentQuestionIndex))
  const finish = () => {
    reloadSchedule()
    if (!navigation.isFocused()) return
    leaveQuestion()
    globalNavigate(Route.QuestionnaireCustomThankYou, { title })
    dispatch(trackMixpanelDuration({ eventName: 'stayedOnQuestionnaireCompletion' }))
    trackEvent('openedQuestionnaireCompletion', { 'Questionnaire name': title })
  }
  const offerToQuit = () => {
    reloadSchedule()
    if (!navigation.isFocused()) return
    trackEvent('QuestionnaireQuitModal', about(currentQuestion))
    dispatch(setCurrentModal('QUIT_QUESTIONNAIRE_MODAL'))
  }
  const saveThen = (onSaved: () => void, onFailed?: () => void) =>
    savedAnswers.save(id, toAnswerText(questionAnswer), (isSaved) =>
      isSaved ? onSaved() : onFailed?.(),
    )
  // Without a network, the second press leads out all the same: an iPhone has no back key.
  const failToLeave = () => (hasFailedToLeave ? offerToQuit() : setHasFailedToLeave(true))
  const saveAndQuit = () => {
    // The last answer would hand the questionnaire in: until "Next" it stays on the phone.
    if (isLast) offerToQuit()
    else if (questionAnswer.value !== null) saveThen(offerToQuit, failToLeave)
    // An answer that the user has taken back must not stay saved.
    else if (isUnsent)
      savedAnswers.remove(id, (isRemoved) => (isRemoved ? offerToQuit() : failToLeave()))
    else offerToQuit()
  }

  return {
    currentQuestion,
    currentQuestionIndex,
    numberOfQuestions: questions.length,
    isBranching,
    isBusy,
    questionAnswer,
    setQuestionAnswer(answer: QuestionAnswer) {
      setHasFailedToLeave(false)
      keep(answer)
    },
    onNextPress() {
      trackEvent('QuestionnaireNext')
      saveThen(isLast ? finish : goOn)
    },
    onBackPress() {
      trackEvent('QuestionnaireBack')
      savedAnswers.remove(id, (isRemoved) => {
        if (!isRemoved) return
        // The user may only want to correct the question before, and come by here again.
        if (questionAnswer.value !== null) keep(questionAnswer)
        moveTo(savedAnswers.lastAnsweredPosition())
      })
    },
    onSavePress: saveAndQuit,
    onBackKey() {
      // Any answer but the last it tries to save once, and then lets the user go.
      if (isLast || isBusy || !isUnsent || hasFailedToLeave) askToQuit()
      else saveAndQuit()
    },
  }
}
