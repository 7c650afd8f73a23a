import { entersApp } from '@/accounts/profile/entersApp'
import { submitUserProfileRequest } from '@/accounts/profile/requests'
import { getUserDetailsRequest } from '@/accounts/user/requests'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { logUserOut } from '@/core/signIn/actions'
import { resetMyCare } from './actions'
import { setShowHint } from './carePlan/actions'
import { appointmentSaga } from './carePlan/appointmentEffects'
import { medicationSaga } from './carePlan/medicationEffects'
import { openedRecordSaga } from './carePlan/openedRecordEffects'
import { getAllMedicationsRequest } from './carePlan/requests'
import { getAllMedications } from './carePlan/selectors'
import { fetchSchedule } from './events/actions'
import { eventLogSaga } from './events/logEffects'
import { outOfSightSaga } from './events/outOfSightEffects'
import { scheduleRefreshSaga } from './events/refreshEffects'
import {
  getMedicationHowToTakeMethodsRequest,
  getMedicationSkipReasonRequest,
} from './events/requests'
import { daysAround } from './events/windows'

function* fetchComingWeek(): Steps {
  yield* put(getMedicationHowToTakeMethodsRequest(IN_BACKGROUND))
  yield* put(getMedicationSkipReasonRequest(IN_BACKGROUND))
  yield* put(fetchSchedule({ ...daysAround(Date.now()), ...IN_BACKGROUND }))
}

function* onUserDetails({ payload }: ActionOf<typeof getUserDetailsRequest.succeeded>): Steps {
  yield* fetchComingWeek()
  const hasMedications = (yield* select(getAllMedications)).length > 0
  if (payload?.isAfterAuthenticationFlow || !hasMedications)
    yield* put(getAllMedicationsRequest(IN_BACKGROUND))
}

function* onProfileSaved({
  payload: { nextScreen },
}: ActionOf<typeof submitUserProfileRequest.succeeded>): Steps {
  yield* fetchComingWeek()
  if (entersApp(nextScreen)) yield* put(setShowHint())
}

export function* myCareSaga(): Steps {
  yield* onEvery(getUserDetailsRequest.succeeded, onUserDetails)
  yield* onEvery(submitUserProfileRequest.succeeded, onProfileSaved)
  yield* onEvery(logUserOut, () => put(resetMyCare()))
  yield* medicationSaga()
  yield* appointmentSaga()
  yield* openedRecordSaga()
  yield* eventLogSaga()
  yield* outOfSightSaga()
  yield* scheduleRefreshSaga()
}
