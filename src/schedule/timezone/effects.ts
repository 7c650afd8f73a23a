import { delay } from 'redux-saga/effects'

import { getCancerTypes } from '@/accounts/profile/selectors'
import { patchUserDataRequest } from '@/accounts/user/requests'
import { getIsAuthenticated } from '@/accounts/user/selectors'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { setCurrentModal } from '@/core/modals/actions'
import { buildSettings } from '@/platform/buildSettings'
import { getTimezone } from '@/platform/device'
import { getAllMedicationsRequest } from '../carePlan/requests'
import { getAllMedications } from '../carePlan/selectors'
import { getScheduleEvents } from '../events/actions'
import { checkTimezone, setCurrentTimezone, setNewSuggestedTimezone } from './actions'
import { patchUpdateScheduleRequest } from './requests'
import { getCurrentTimezone, getManualUpdate, getShouldUseSystemTimezone } from './selectors'

// The screen that the user returns to is drawn first.
const OFFER_DELAY = 900

/** A zone matters only to those who have doses to take. */
function* followsPhone(medications: readonly unknown[]): Steps<boolean> {
  return medications.length > 0 && !buildSettings.IS_E2E_ENV && !(yield* select(getManualUpdate))
}

function* offerUnlessHome(zone: string): Steps {
  if (zone === (yield* select(getCurrentTimezone))) return
  yield* put(setNewSuggestedTimezone(zone))
  yield* put(setCurrentModal('TIMEZONE_MODAL'))
}

function* onCheckTimezone(): Steps {
  if (!(yield* followsPhone(yield* select(getAllMedications)))) return
  const phoneZone = getTimezone()
  const isPatient =
    (yield* select(getIsAuthenticated)) && (yield* select(getCancerTypes)).length > 0
  if (!isPatient) return yield* put(setCurrentTimezone(phoneZone))

  const homeZone = yield* select(getCurrentTimezone)
  if (!homeZone || homeZone === phoneZone || !(yield* select(getShouldUseSystemTimezone))) return
  yield delay(OFFER_DELAY)
  // Meanwhile the user may have left, or answered the offer that came with the medications.
  if (yield* select(getIsAuthenticated)) yield* offerUnlessHome(phoneZone)
}

function* onGetAllMedicationsSuccess({
  response,
}: ActionOf<typeof getAllMedicationsRequest.succeeded>): Steps {
  if (yield* followsPhone(response.data)) yield* offerUnlessHome(getTimezone())
}

function* onPatchUserDataSuccess({
  payload: { timezone, keepTimezone, silent },
}: ActionOf<typeof patchUserDataRequest.succeeded>): Steps {
  if (!timezone) return
  yield* put(keepTimezone ? patchUpdateScheduleRequest() : getScheduleEvents())
  if (!silent) yield* put(setCurrentModal('TIMEZONE_CHANGE_CONFIRMATION_MODAL'))
}

export function* timezoneSaga(): Steps {
  yield* onEvery(checkTimezone, onCheckTimezone)
  yield* onEvery(getAllMedicationsRequest.succeeded, onGetAllMedicationsSuccess)
  yield* onEvery(patchUserDataRequest.succeeded, onPatchUserDataSuccess)
}
