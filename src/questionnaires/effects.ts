import { onEvery } from '@/core/effects/listeners'
import { put } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { Route } from '@/core/navigation/routes'
import { sendAndWait } from '@/core/requests/sendAndWait'
import { onLinkTo } from '@/notifications/links/targetEffects'
import { reloadTodaySchedule } from '@/schedule/events/actions'
import { awaitSchedule } from '@/schedule/events/refreshEffects'
import { sendAnswers, setCurrentQuestionnaireEventId } from './actions'
import { customQuestionnaireSaga } from './custom/effects'
import { openQuestionnaireSaga } from './openEffects'
import { submitQuestionnaireLogRequest } from './requests'
import { defaultQuestionnaireEventId } from './standard/registry'

/** Once the answers are stored, the user goes on even if the schedule can't show them yet. */
function* onSendAnswers({ payload }: ActionOf<typeof sendAnswers>): Steps {
  const { answersList, onEnd } = payload
  const saved = yield* sendAndWait(submitQuestionnaireLogRequest({ answersList }))
  if (!saved) return onEnd?.(false)
  if (yield* awaitSchedule(reloadTodaySchedule())) onEnd?.(true)
}

/** A link names no event, and must not go on with that of the questionnaire before. */
const beginWithoutEvent = () => put(setCurrentQuestionnaireEventId(defaultQuestionnaireEventId))

export function* questionnaireSaga(): Steps {
  yield* onLinkTo(Route.QuestionnaireEQ5D, beginWithoutEvent)
  yield* openQuestionnaireSaga()
  yield* onEvery(sendAnswers, onSendAnswers)
  yield* customQuestionnaireSaga()
}
