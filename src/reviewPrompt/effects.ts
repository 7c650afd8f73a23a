import { getUserAccountCreatedDate } from '@/accounts/user/selectors'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { setCurrentModal } from '@/core/modals/actions'
import { buildSettings } from '@/platform/buildSettings'
import {
  addMedicationRequest,
  editAppointmentRequest,
  editMedicationRequest,
  submitAddAppointmentRequest,
} from '@/schedule/carePlan/requests'
import {
  logAppointmentRequest,
  logMedicationBulkRequest,
  logMedicationRequest,
} from '@/schedule/events/requests'
import {
  submitLogActivityRequest,
  submitLogBloodPressureRequest,
  submitLogFeelingRequest,
  submitLogSleepRequest,
  submitLogSymptomRequest,
  submitLogTemperatureRequest,
} from '@/tracking/log/submitRequests'
import { setLastPromptDate, setLastPromptDateCSAT, triggerCSATModal } from './actions'
import { isReviewPromptDue, isSatisfactionPromptDue } from './duePrompts'
import { getReviewPrompt } from './selectors'

// After these the user has just done something useful with the app.
const successes = [
  addMedicationRequest,
  editMedicationRequest,
  submitAddAppointmentRequest,
  editAppointmentRequest,
  logMedicationRequest,
  logMedicationBulkRequest,
  logAppointmentRequest,
  submitLogFeelingRequest,
  submitLogSymptomRequest,
  submitLogActivityRequest,
  submitLogTemperatureRequest,
  submitLogBloodPressureRequest,
  submitLogSleepRequest,
].map((request) => request.succeeded)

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
  yield* onEvery(successes, onExpectedCtaResponse)
  yield* onEvery(triggerCSATModal, onTriggerCSATModal)
}
