import { useNavigation } from '@react-navigation/core'
import { useState } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { setCurrentModal } from '@/core/modals/actions'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { sendAnswers, setQuestionnaireAnswerValue, setStep } from '../../actions'
import { QuestionnaireScreen } from '../../components/QuestionnaireScreen'
import { getAllQuestionnairesRequest } from '../../requests'
import { getAnswerOf, getCurrentQuestionnaireEventId, getStepOf } from '../../selectors'
import type { WithQuestionnaire } from '../../types'
import { toAnswerLog } from '../answerLogs'
import { QuestionnaireStep } from '../components/QuestionnaireStep'
import { getQuestionnaireLastIndex, questionOf, supportedQuestionnaires } from '../registry'
import type { StandardQuestionnaireId } from '../types'

function StandardQuestionnaireContainer({ id }: { id: StandardQuestionnaireId }) {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const navigation = useNavigation()
  const store = useStore<WithQuestionnaire>()
  // The event that the screen was opened with, also once a push has made another the current one.
  const [eventId] = useState(useSelector(getCurrentQuestionnaireEventId))
  const step = useSelector((state: WithQuestionnaire) => getStepOf(state, eventId))
  const answer = useSelector((state: WithQuestionnaire) => getAnswerOf(state, eventId, step))
  const scheme = supportedQuestionnaires[id]
  useScreenTracking()

  const goToStep = (next: number) =>
    dispatch(setStep({ step: next, questionnaireEventId: eventId }))

  function moveOn() {
    // A user who has left while the answer was on its way must not be led out of another screen.
    if (!navigation.isFocused()) return
    // A push or a link may have begun the default event anew.
    if (getStepOf(store.getState(), eventId) !== step) return
    if (step === getQuestionnaireLastIndex(scheme)) {
      dispatch(setCurrentModal('QUESTIONNAIRE_THANK_YOU_MODAL'))
    } else {
      dispatch(getAllQuestionnairesRequest(IN_BACKGROUND))
      goToStep(step + 1)
    }
  }

  function onNextPress(onDone?: () => void) {
    const question = questionOf(scheme[step])
    const onEnd = (isStored: boolean) => {
      onDone?.()
      if (isStored) moveOn()
    }
    if (step === 0) trackEvent(`started_${id}_Questionnaire`)
    if (!question) return onEnd(true)
    if (answer === undefined) return onDone?.()
    const answersList = [toAnswerLog(question, answer, eventId, new Date())]
    dispatch(sendAnswers({ answersList, onEnd }))
  }

  return (
    <QuestionnaireScreen eventId={eventId}>
      <QuestionnaireStep
        scheme={scheme}
        currentStep={step}
        selectedAnswer={answer}
        onNextPress={onNextPress}
        onBackPress={() => goToStep(step - 1)}
        onSelectAnswer={(value) =>
          dispatch(
            setQuestionnaireAnswerValue({
              questionIndex: step,
              answer: value,
              questionnaireEventId: eventId,
            }),
          )
        }
        onDismissPress={() => dispatch(setCurrentModal('QUIT_QUESTIONNAIRE_MODAL'))}
      />
    </QuestionnaireScreen>
  )
}

export const EQ5DContainer = () => <StandardQuestionnaireContainer id="EQ5D" />
export const BN20Container = () => <StandardQuestionnaireContainer id="BN20" />
export const QLQC30Container = () => <StandardQuestionnaireContainer id="QLQC30" />
export const FACTGContainer = () => <StandardQuestionnaireContainer id="FACTG" />
