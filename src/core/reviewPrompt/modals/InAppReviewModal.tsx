import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'

import { crashReporting } from '@/platform/crashReporting'
import { requestStoreReview } from '@/platform/storeReview'
import { submitFeedbackRequest } from '@/settings/feedback/requests'
import { animateNextLayout } from '@/ui/animation/animateNextLayout'
import { CustomModal } from '@/ui/modal/CustomModal'
import { vrem } from '@/ui/theme/units'
import { useTrackEvent } from '../../analytics/useTrackEvent'
import { closeModal } from '../../modals/actions'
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
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const close = () => dispatch(closeModal('IN_APP_REVIEW_MODAL'))

  const rate = () => {
    close()
    trackEvent('ratingInitiated')
    dispatch(setIsAppReviewSubmitted({ isAppReviewSubmitted: true }))
    requestStoreReview().catch(reportFailure)
  }
  const decline = () => {
    animateNextLayout()
    trackEvent('ratingDeclined')
    setIsDeclined(true)
  }
  const send = (feedbackValue: string) => {
    close()
    dispatch(submitFeedbackRequest({ feedbackValue }))
  }
  const dismiss = () => {
    close()
    trackEvent('ratingPopupDismissed')
  }

  return (
    <CustomModal
      containerStyle={styles.card}
      isModalVisible
      onClosePress={dismiss}
      shouldAvoidKeyboard
      testID="inAppReview"
      withCloseButton
    >
      {isDeclined ? (
        <ReviewFeedback onSubmit={send} />
      ) : (
        <ReviewQuestion onAgree={rate} onDecline={decline} />
      )}
    </CustomModal>
  )
}

const styles = StyleSheet.create({ card: { paddingTop: vrem(50), paddingBottom: vrem(30) } })
