import { trackMixpanelDuration } from '@/core/analytics/actions'
import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { reloadTodaySchedule } from '@/schedule/events/actions'
import { getCurrentQuestionnaireEventId } from '../selectors'
import { enteredQuestion } from './actions'
import { questionPageSaga } from './pageEffects'
import { getQuestionIndexOnMount } from './questionOrder'
import { getCustomQuestionnaireEventRequest, getCustomQuestionnaireSpecRequest } from './requests'
import { getCustomQuestionnaireSpec, getUnsentAnswers } from './selectors'

type EventArrival = ActionOf<typeof getCustomQuestionnaireEventRequest.succeeded>
type SpecArrival = ActionOf<typeof getCustomQuestionnaireSpecRequest.succeeded>

/** The user may have opened another questionnaire while this one was on its way. */
function* isStillWanted({ payload }: EventArrival | SpecArrival): Steps<boolean> {
  return payload.questionnaireEventId === (yield* select(getCurrentQuestionnaireEventId))
}

function* fetchSpec(arrival: EventArrival): Steps {
  if (!(yield* isStillWanted(arrival))) return
  const { questionnaireTypeId, answers, percentComplete } = arrival.response.data
  // Another phone has completed it since the schedule was last fetched: its card shall say so.
  if (percentComplete === 100) return yield* put(reloadTodaySchedule())
  yield* put(
    getCustomQuestionnaireSpecRequest({ ...arrival.payload, questionnaireTypeId, answers }),
  )
}

function* openQuestionnaire({ answers }: SpecArrival['payload']): Steps {
  const { title, questions, questionsMap } = yield* select(getCustomQuestionnaireSpec)
  const questionIndex = getQuestionIndexOnMount(
    answers,
    questionsMap,
    yield* select(getUnsentAnswers),
  )
  const { type, index } = questions[questionIndex]
  const named = { 'Questionnaire name': title }

  if (answers.length > 0) {
    yield* trackEvent('QuestionnaireReopened', named)
    yield* put(enteredQuestion({ type, properties: { ...named, 'Questionnaire number': index } }))
    globalNavigate(Route.QuestionnaireCustomForm, { title, questionIndex })
  } else {
    yield* put(trackMixpanelDuration({ eventName: 'stayedOnQuestionnaireIntro' }))
    yield* trackEvent('openedQuestionnaireIntro', named)
    globalNavigate(Route.QuestionnaireCustomWelcome, {
      title,
      questionIndex,
      nextQuestionType: type,
    })
  }
}

function* onSpec(arrival: SpecArrival): Steps {
  if (yield* isStillWanted(arrival)) yield* openQuestionnaire(arrival.payload)
}

export function* customQuestionnaireSaga(): Steps {
  yield* onEvery(getCustomQuestionnaireEventRequest.succeeded, fetchSpec)
  yield* onEvery(getCustomQuestionnaireSpecRequest.succeeded, onSpec)
  yield* questionPageSaga()
}
