import { onEvery } from '@/core/effects/listeners'
import { put, select, takeFirst } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { globalIsAt, globalNavigate } from '@/core/navigation/globalNavigation'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import { endOfLatestRun } from '@/core/requests/runs'
import { reloadTodaySchedule } from '@/schedule/events/actions'
import { isQuestionnaireItem } from '@/schedule/events/kinds'
import { getScheduleEventsRequest } from '@/schedule/events/requests'
import { getScheduleEvents } from '@/schedule/events/selectors'
import {
  openQuestionnaire,
  sendAnswers,
  setCurrentQuestionnaireEventId,
  setQuestionnaireLoadedFromScreen,
} from './actions'
import { getCustomQuestionnaireEventRequest } from './custom/requests'
import { getCurrentQuestionnaireEventId } from './selectors'
import { isStandardQuestionnaire, questionnaireRoutesScheme } from './standard/registry'
import type { StandardQuestionnaireId } from './standard/types'

/**
 * Another phone may have completed it since the schedule was last fetched. The questionnaire opens
 * without waiting for that, and leaves again if so: its card says how things stand.
 */
function* openStandard(type: StandardQuestionnaireId, eventId: string): Steps {
  const screen = questionnaireRoutesScheme[type]
  globalNavigate(screen)
  yield* put(reloadTodaySchedule())
  // A user who has begun to answer stays: the schedule may tell of that very answer.
  const next = yield* takeFirst(endOfLatestRun(getScheduleEventsRequest), sendAnswers)
  if (sendAnswers.match(next)) return
  const isCompleted = (yield* select(getScheduleEvents)).some(
    (item) =>
      isQuestionnaireItem(item) && item.questionnaireEventId === eventId && item.isCompleted,
  )
  const isOnShow = globalIsAt(screen) && (yield* select(getCurrentQuestionnaireEventId)) === eventId
  if (isCompleted && isOnShow) globalNavigate(StackNavigatorRoute.BottomTabs)
}

function* onOpenQuestionnaire({ payload }: ActionOf<typeof openQuestionnaire>): Steps {
  const { questionnaireEventId, questionnaireType, questionnaireTypeId } = payload.item
  yield* put(setCurrentQuestionnaireEventId(questionnaireEventId))
  yield* put(setQuestionnaireLoadedFromScreen(payload.from))
  if (questionnaireTypeId) {
    yield* put(getCustomQuestionnaireEventRequest({ questionnaireEventId }))
  } else if (isStandardQuestionnaire(questionnaireType)) {
    yield* openStandard(questionnaireType, questionnaireEventId)
  }
}

export function* openQuestionnaireSaga(): Steps {
  yield* onEvery(openQuestionnaire, onOpenQuestionnaire)
}
