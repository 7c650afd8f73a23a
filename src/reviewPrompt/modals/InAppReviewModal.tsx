import { useState } from 'react'
import { useDispatch } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { useUnderWay } from '@/core/requests/useUnderWay'
import { crashReporting } from '@/platform/crashReporting'
import { requestStoreReview } from '@/platform/storeReview'
import { submitFeedbackRequest } from '@/settings/feedback/requests'
import { animateNextLayout } from '@/ui/animation/animateNextLayout'
import { CustomModal } from '@/ui/modal/CustomModal'
import { useStepShield } from '@/ui/touch/useStepShield'
import { setIsAppReviewSubmitted } from '../actions'
import { ReviewFeedback } from './ReviewFeedback'
import { ReviewQuestion } from './ReviewQuestion'

const reportFailure = (error: unknown) =>
  crashReporting.captureMessage('Error encountered while displaying the review prompt: ', {
    level: 'error',
    tags: { error: String(error) },
  })

/** Asks for a rating in the store, or else for what could be better. */
export function InAppReviewModal() {
  const [isDeclined, setIsDeclined] = useState(false)
  const [isSending, beginSending] = useUnderWay()
  useStepShield(isDeclined)
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const { frame, close, closeThen } = useQueuedModal('IN_APP_REVIEW_MODAL')

  const rate = () => {
    trackEvent('ratingInitiated')
    dispatch(setIsAppReviewSubmitted({ isAppReviewSubmitted: true }))
    closeThen(() => requestStoreReview().catch(reportFailure))
  }
  const decline = () => {
    animateNextLayout()
    trackEvent('ratingDeclined')
    setIsDeclined(true)
  }
  const send = (feedbackValue: string) =>
    dispatch(submitFeedbackRequest({ feedbackValue, ...beginSending(close) }))
  const reportDismissal = () => trackEvent('ratingPopupDismissed')

  return (
    <CustomModal
      {...frame}
      onClosePress={reportDismissal}
      shouldAvoidKeyboard
      testID="inAppReview"
      withCloseButton
    >
      {isDeclined ? (
        <ReviewFeedback isSending={isSending} onSubmit={send} />
      ) : (
        <ReviewQuestion onAgree={rate} onDecline={decline} />
      )}
    </CustomModal>
  )
}
