import { trackMixpanelDuration } from '@/core/analytics/actions'
import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { enteredQuestion, leftQuestion } from './actions'
import type { CustomQuestionType } from './types'

const pageNames: Record<CustomQuestionType, string> = {
  choice: 'SingleSelect',
  multipleStringChoice: 'MultiSelect',
  date: 'Date',
  freeText: 'Freetext',
  helpText: 'Helptext',
  range: 'Range',
}

function* reportEntry({ payload: { type, properties } }: ActionOf<typeof enteredQuestion>): Steps {
  const page = pageNames[type]
  if (!page) return
  yield* put(trackMixpanelDuration({ eventName: `stayedOnQuestionnaire${page}` }))
  yield* trackEvent(`openedQuestionnaire${page}`, properties)
}

function* reportStay({ payload: { type, properties } }: ActionOf<typeof leftQuestion>): Steps {
  const page = pageNames[type]
  if (page) yield* trackEvent(`stayedOnQuestionnaire${page}`, properties)
}

/** Reports the question pages that the user enters and leaves; one of an unknown type has no name. */
export function* questionPageSaga(): Steps {
  yield* onEvery(enteredQuestion, reportEntry)
  yield* onEvery(leftQuestion, reportStay)
}
