import { submitUserProfileRequest } from '@/accounts/profile/requests'
import { getCancerTypes } from '@/accounts/profile/selectors'
import { getUserDetailsRequest } from '@/accounts/user/requests'
import { getUserAccountCreatedDate } from '@/accounts/user/selectors'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { setCurrentModal, setModal } from '@/core/modals/actions'
import { getShouldShowHealthAppsPermissionsModal } from '@/core/permissions/selectors'
import { isInBackground } from '@/core/requests/steering'
import type { RequestAction } from '@/core/requests/types'
import { toInstant } from '@/core/time/instants'
import { trackAppLaunch } from '@/reviewPrompt/actions'
import { getHomeOrPhoneTimezone } from '@/schedule/timezone/selectors'
import { setLastLog } from './actions'
import { isCheckInDue } from './checkInRule'
import { getLastLog, getLastLoggedSymptom, getLastTimeSymptomModalShown } from './promptSelectors'
import { deleteLogRequest } from './requests'
import * as submit from './submitRequests'

function* openLogModal(): Steps {
  const isDue = isCheckInDue({
    symptom: yield* select(getLastLoggedSymptom),
    accountCreated: yield* select(getUserAccountCreatedDate),
    lastShown: yield* select(getLastTimeSymptomModalShown),
    zone: yield* select(getHomeOrPhoneTimezone),
    now: new Date(),
  })
  if (isDue) yield* put(setCurrentModal('SYMPTOM_MODAL'))
}

function* checkInAfterSignIn({ payload }: ActionOf<typeof getUserDetailsRequest.succeeded>): Steps {
  if (payload?.isAfterAuthenticationFlow && payload.shouldNavigate !== false) yield* openLogModal()
}

function* checkInWithPatient(): Steps {
  if ((yield* select(getCancerTypes)).length > 0) yield* openLogModal()
}

const logsBeforeHealthPrompt = [
  submit.submitLogSymptomRequest,
  submit.editLogSymptomRequest,
  submit.submitLogActivityRequest,
  submit.submitLogFeelingRequest,
  submit.submitLogTemperatureRequest,
  submit.submitLogWeightRequest,
  submit.submitLogBloodPressureRequest,
  deleteLogRequest,
].map(({ succeeded }) => succeeded)

function* offerHealthAppsOnce(saved: RequestAction): Steps {
  if (isInBackground(saved)) return
  const isUndecided = yield* select(getShouldShowHealthAppsPermissionsModal)
  if (!isUndecided || (yield* select(getLastLog))) return
  yield* put(setModal('HEALTH_KIT_PERMISSION_MODAL'))
  yield* put(setLastLog(toInstant(Date.now())))
}

export function* logPromptsSaga(): Steps {
  yield* onEvery(getUserDetailsRequest.succeeded, checkInAfterSignIn)
  yield* onEvery([trackAppLaunch, submitUserProfileRequest.succeeded], checkInWithPatient)
  yield* onEvery(logsBeforeHealthPrompt, offerHealthAppsOnce)
}
