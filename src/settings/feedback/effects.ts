import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { globalIsAt, globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { setIsFeedbackSubmitted } from './actions'
import { submitFeedbackRequest } from './requests'

function* thankForFeedback({ payload }: ActionOf<typeof submitFeedbackRequest.succeeded>): Steps {
  if (!payload.shouldNavigateToFeedbackSubmittedScreen) return
  // The user may have left the screen before the answer, and be busy elsewhere.
  if (globalIsAt(Route.FeedbackRoot)) globalNavigate(Route.FeedbackSubmitted)
  yield* put(setIsFeedbackSubmitted(false))
  yield* trackEvent('feedbackSubmittedSuccessfully')
}

export function* feedbackSaga(): Steps {
  yield* onEvery(submitFeedbackRequest.succeeded, thankForFeedback)
}
