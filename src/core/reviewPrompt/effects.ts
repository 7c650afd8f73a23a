import { isAction } from '@reduxjs/toolkit'
import type { Action } from 'redux'

import { getUserAccountCreatedDate } from '@/accounts/user/selectors'
import { buildSettings } from '@/platform/buildSettings'
import { onEvery } from '../effects/listeners'
import { put, select } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { setCurrentModal } from '../modals/actions'
import { setLastPromptDate, setLastPromptDateCSAT, triggerCSATModal } from './actions'
import { isReviewPromptDue, isSatisfactionPromptDue } from './duePrompts'
import { getReviewPrompt } from './selectors'

// After these the user has just done something useful with the app.
const successes = new Set([
  'ADD_MEDICATION_SUCCESS',
  'SUBMIT_ADD_APPOINTMENT_SUCCESS',
  'LOG_MEDICATION_SUCCESS',
  'LOG_MEDICATION_BULK_SUCCESS',
  'LOG_APPOINTMENT_SUCCESS',
  'EDIT_MEDICATION_SUCCESS',
  'EDIT_APPOINTMENT_SUCCESS',
  'SUBMIT_LOG_FEELING_SUCCESS',
  'SUBMIT_LOG_SYMPTOM_SUCCESS',
  'SUBMIT_LOG_ACTIVITY_SUCCESS',
  'SUBMIT_LOG_TEMPERATURE_SUCCESS',
  'SUBMIT_LOG_BLOOD_PRESSURE_SUCCESS',
  'SUBMIT_LOG_SLEEP_SUCCESS',
])

const anySuccess = {
  match: (action: unknown): action is Action => isAction(action) && successes.has(action.type),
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
  yield* onEvery(anySuccess, onExpectedCtaResponse)
  yield* onEvery(triggerCSATModal, onTriggerCSATModal)
}
