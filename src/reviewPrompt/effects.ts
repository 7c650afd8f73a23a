import { isAction } from '@reduxjs/toolkit'
import type { Action } from 'redux'

import { getUserAccountCreatedDate } from '@/accounts/user/selectors'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { setCurrentModal } from '@/core/modals/actions'
import { rulesOf } from '@/core/requests/defineRequest'
import { isInBackground } from '@/core/requests/steering'
import { buildSettings } from '@/platform/buildSettings'
import { setLastPromptDate, setLastPromptDateCSAT, triggerCSATModal } from './actions'
import { isReviewPromptDue, isSatisfactionPromptDue } from './duePrompts'
import { getReviewPrompt } from './selectors'

const anyAchievement = {
  match: (action: unknown): action is Action<string> =>
    isAction(action) &&
    action.type.endsWith('_SUCCESS') &&
    !!rulesOf(action).isAchievement &&
    !isInBackground(action),
}

function* onExpectedCtaResponse(): Steps {
  const prompts = yield* select(getReviewPrompt)
  if (buildSettings.IS_E2E_ENV || !isReviewPromptDue(prompts, new Date())) return
  yield* put(setCurrentModal('IN_APP_REVIEW_MODAL'))
  yield* put(setLastPromptDate())
}

function* onTriggerCSATModal(): Steps {
  const prompts = yield* select(getReviewPrompt)
  const accountCreated = yield* select(getUserAccountCreatedDate)
  const isDue = isSatisfactionPromptDue(prompts, accountCreated, new Date())
  if (buildSettings.IS_E2E_ENV || !isDue) return
  yield* put(setCurrentModal('IN_APP_CSAT_MODAL'))
  yield* put(setLastPromptDateCSAT())
}

export function* reviewPromptSaga(): Steps {
  yield* onEvery(anyAchievement, onExpectedCtaResponse)
  yield* onEvery(triggerCSATModal, onTriggerCSATModal)
}
