import { Keyboard } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useUnderWay } from '@/core/requests/useUnderWay'
import { setFeedbackText } from '../actions'
import { submitFeedbackRequest } from '../requests'
import { getFeedback } from '../selectors'
import { Feedback } from './Feedback'

export function FeedbackContainer() {
  useScreenTracking('Feedback')
  const text = useSelector(getFeedback)
  const [isSending, beginSending] = useUnderWay()
  const dispatch = useDispatch()

  const submit = () => {
    dispatch(
      submitFeedbackRequest({
        feedbackValue: text,
        shouldNavigateToFeedbackSubmittedScreen: true,
        ...beginSending(),
      }),
    )
    Keyboard.dismiss()
  }
  return (
    <Feedback
      isSending={isSending}
      onChangeText={(typed) => dispatch(setFeedbackText(typed))}
      onSubmit={submit}
      text={text}
    />
  )
}
