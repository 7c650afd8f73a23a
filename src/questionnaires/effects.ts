import type { Action } from 'redux'
import { take } from 'redux-saga/effects'

import { logUserOut } from '@/accounts/authentication/actions'
import { onEvery } from '@/core/effects/listeners'
import { put } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { Route } from '@/core/navigation/routes'
import { requestEndedWithoutAnswer } from '@/core/requests/actions'
import { isEndOf } from '@/core/requests/runs'
import { onLinkTo } from '@/notifications/links/targetEffects'
import { getScheduleEventsRequest, reloadTodaySchedule } from '@/schedule/events/requests'
import { setCurrentQuestionnaireEventId } from './actions'
import { customQuestionnaireSaga } from './custom/effects'
import { submitQuestionnaireLogRequest } from './requests'
import { defaultQuestionnaireEventId } from './standard/registry'

/** The answer is stored, so the user goes on even if the schedule can't show it yet. */
function* submitQuestionnaireLogSuccess({
  payload,
}: ActionOf<typeof submitQuestionnaireLogRequest.succeeded>): Steps {
  yield* put(reloadTodaySchedule())
  const ending: Action = yield take([isEndOf([getScheduleEventsRequest]), logUserOut.match])
  if (!logUserOut.match(ending)) payload.onSuccess?.()
}

function* submitQuestionnaireLogFailed({
  payload,
}: ActionOf<typeof submitQuestionnaireLogRequest.failed>): Steps {
  payload.onFail?.()
}

function* onEndedWithoutAnswer({
  payload: request,
}: ActionOf<typeof requestEndedWithoutAnswer>): Steps {
  if (submitQuestionnaireLogRequest.match(request)) request.payload.onFail?.()
}

/** A link names no event, and must not go on with that of the questionnaire before. */
const beginWithoutEvent = () => put(setCurrentQuestionnaireEventId(defaultQuestionnaireEventId))

export function* questionnaireSaga(): Steps {
  yield* onLinkTo(Route.QuestionnaireEQ5D, beginWithoutEvent)
  yield* onEvery(submitQuestionnaireLogRequest.succeeded, submitQuestionnaireLogSuccess)
  yield* onEvery(submitQuestionnaireLogRequest.failed, submitQuestionnaireLogFailed)
  yield* onEvery(requestEndedWithoutAnswer, onEndedWithoutAnswer)
  yield* customQuestionnaireSaga()
}
