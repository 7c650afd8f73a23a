import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put, takeFirst } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { endOfRun } from '@/core/requests/runs'
import { setIsFeedbackSubmitted } from './actions'
import { submitFeedbackRequest } from './requests'

function* thankForFeedback({ payload }: ReturnType<typeof submitFeedbackRequest.succeeded>): Steps {
  if (!payload.shouldNavigateToFeedbackSubmittedScreen) return
  globalNavigate(Route.FeedbackSubmitted)
  yield* put(setIsFeedbackSubmitted(false))
  yield* trackEvent('feedbackSubmittedSuccessfully')
}

function* reportEnd({ payload: { onActionEnd } }: ReturnType<typeof submitFeedbackRequest>): Steps {
  if (!onActionEnd) return
  const isThisOne = (sent: { onActionEnd?: unknown }) => sent.onActionEnd === onActionEnd
  const end = yield* takeFirst(endOfRun(submitFeedbackRequest, isThisOne))
  onActionEnd(submitFeedbackRequest.succeeded.match(end))
}

export function* feedbackSaga(): Steps {
  yield* onEvery(submitFeedbackRequest, reportEnd)
  yield* onEvery(submitFeedbackRequest.succeeded, thankForFeedback)
}
