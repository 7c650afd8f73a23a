import { onEvery } from '@/core/effects/listeners'
import { put, takeFirst } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { endOfRun } from '@/core/requests/runs'
import { submitFeedbackRequest } from '@/settings/feedback/requests'
import { sendLogEntrySuggestion } from './actions'

function* sendAsFeedback({ payload }: ReturnType<typeof sendLogEntrySuggestion>): Steps {
  const feedbackValue = `New ${payload.kind} request: ${payload.text}`
  const isThisOne = (sent: object) =>
    'feedbackValue' in sent && sent.feedbackValue === feedbackValue
  yield* put(submitFeedbackRequest({ feedbackValue }))
  const end = yield* takeFirst(endOfRun(submitFeedbackRequest, isThisOne))
  payload.onActionEnd(submitFeedbackRequest.succeeded.match(end))
}

export function* suggestionSaga(): Steps {
  yield* onEvery(sendLogEntrySuggestion, sendAsFeedback)
}
