import { Keyboard } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { setFeedbackText } from '../actions'
import { submitFeedbackRequest } from '../requests'
import { getFeedback } from '../selectors'
import { Feedback } from './Feedback'

export function FeedbackContainer() {
  useScreenTracking('Feedback')
  const text = useSelector(getFeedback)
  const dispatch = useDispatch()

  const submit = () => {
    dispatch(
      submitFeedbackRequest({ feedbackValue: text, shouldNavigateToFeedbackSubmittedScreen: true }),
    )
    Keyboard.dismiss()
  }
  return (
    <Feedback
      onChangeText={(typed) => dispatch(setFeedbackText(typed))}
      onSubmit={submit}
      text={text}
    />
  )
}
