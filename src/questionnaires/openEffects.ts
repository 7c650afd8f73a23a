import { onLeading } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { fetchSchedule } from '@/schedule/events/actions'
import { isQuestionnaireItem } from '@/schedule/events/kinds'
import { awaitSchedule } from '@/schedule/events/refreshEffects'
import { getScheduleEvents } from '@/schedule/events/selectors'
import type { QuestionnaireItem } from '@/schedule/events/types'
import { daysFrom } from '@/schedule/events/windows'
import {
  openQuestionnaire,
  setCurrentQuestionnaireEventId,
  setQuestionnaireLoadedFromScreen,
} from './actions'
import { getCustomQuestionnaireEventRequest } from './custom/requests'
import { isStandardQuestionnaire, questionnaireRoutesScheme } from './standard/registry'

/** Another phone may have completed it since the schedule was last fetched. */
function* isStillOpen({ questionnaireEventId }: QuestionnaireItem): Steps<boolean> {
  if (!(yield* awaitSchedule(fetchSchedule(daysFrom(Date.now()))))) return false
  const items = (yield* select(getScheduleEvents)).filter(isQuestionnaireItem)
  const item = items.find((one) => one.questionnaireEventId === questionnaireEventId)
  return !item?.isCompleted
}

function* onOpenQuestionnaire({ payload }: ActionOf<typeof openQuestionnaire>): Steps {
  const { item, from } = payload
  if (!(yield* isStillOpen(item))) return
  const { questionnaireEventId, questionnaireType, questionnaireTypeId } = item
  yield* put(setCurrentQuestionnaireEventId(questionnaireEventId))
  yield* put(setQuestionnaireLoadedFromScreen(from))
  if (questionnaireTypeId) {
    yield* put(getCustomQuestionnaireEventRequest({ questionnaireEventId }))
  } else if (isStandardQuestionnaire(questionnaireType)) {
    globalNavigate(questionnaireRoutesScheme[questionnaireType])
  }
}

export function* openQuestionnaireSaga(): Steps {
  yield* onLeading(openQuestionnaire, onOpenQuestionnaire)
}
