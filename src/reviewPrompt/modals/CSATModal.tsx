import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'

import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { POSTHOG_SURVEYS, usePostHogSurvey } from '@/core/surveys/usePostHogSurvey'
import { animateNextLayout } from '@/ui/animation/animateNextLayout'
import { CustomModal } from '@/ui/modal/CustomModal'
import type { SatisfactionGrade } from '@/ui/pictures/SatisfactionFace'
import { useStepShield } from '@/ui/touch/useStepShield'
import { setIsCSATModalSubmitted } from '../actions'
import { SatisfactionQuestion } from './SatisfactionQuestion'
import { SatisfactionThanks } from './SatisfactionThanks'

const surveyName = POSTHOG_SURVEYS.CSAT

/** Asks how satisfied the user is, and thanks for the answer. */
export function CSATModal() {
  const [answer, setAnswer] = useState<SatisfactionGrade>()
  useStepShield(answer)
  const { surveyShown, sendSurvey, dismissSurvey } = usePostHogSurvey()
  const dispatch = useDispatch()
  const { frame, close } = useQueuedModal('IN_APP_CSAT_MODAL')

  useEffect(() => {
    surveyShown({ surveyName })
    dispatch(setIsCSATModalSubmitted({ isCSATModalSubmitted: false }))
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once each time it is shown
  }, [])

  const submit = (grade: SatisfactionGrade) => {
    sendSurvey({ surveyName, response: String(grade) })
    dispatch(setIsCSATModalSubmitted({ isCSATModalSubmitted: true }))
    animateNextLayout()
    setAnswer(grade)
  }
  const dismiss = () => {
    close()
    dismissSurvey({ surveyName })
  }

  return (
    <CustomModal {...frame} onClosePress={dismiss} testID="CSAT">
      {answer ? (
        <SatisfactionThanks isGlad={answer > 3} onClose={close} />
      ) : (
        <SatisfactionQuestion onDismiss={dismiss} onSubmit={submit} />
      )}
    </CustomModal>
  )
}
