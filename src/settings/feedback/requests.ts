import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'

type Feedback = {
  feedbackValue: string
  /** The text is that of the feedback screen, which thanks for it. */
  shouldNavigateToFeedbackSubmittedScreen?: boolean
}

export const submitFeedbackRequest = defineRequest<Feedback, object>(
  'SUBMIT_FEEDBACK_REQUEST',
  ({ feedbackValue }) => ({
    method: 'post',
    url: api`api/v1/user/feedback`,
    data: { text: feedbackValue },
  }),
)
