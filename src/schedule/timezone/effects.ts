import { delay } from 'redux-saga/effects'

import { getCancerTypes } from '@/accounts/profile/selectors'
import { isNewsOf } from '@/accounts/user/accountNews'
import {
  getUserDetailsRequest,
  getUserProjectsRequest,
  patchUserDataRequest,
} from '@/accounts/user/requests'
import { getAccountNews, getIsAuthenticated } from '@/accounts/user/selectors'
import { onEvery } from '@/core/effects/listeners'
import { call, put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { clearToastNotification } from '@/core/errors/actions'
import { setCurrentModal, setModal } from '@/core/modals/actions'
import { isOvertaken } from '@/core/requests/runs'
import { sendAndWait } from '@/core/requests/sendAndWait'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { whileSignedIn } from '@/core/signIn/whileSignedIn'
import { buildSettings } from '@/platform/buildSettings'
import { getTimezone } from '@/platform/device'
import { isConnected } from '@/platform/network'
import { getAllMedicationsRequest } from '../carePlan/requests'
import { getAllMedications } from '../carePlan/selectors'
import { reloadTodaySchedule } from '../events/actions'
import { getScheduledEvents } from '../events/refreshEffects'
import { getTzChangeMissedMedications } from '../events/selectors'
import { checkTimezone, setCurrentTimezone, setNewSuggestedTimezone } from './actions'
import { patchUpdateScheduleRequest } from './requests'
import {
  getCurrentTimezone,
  getIsAdjustmentOwed,
  getIsSettledHere,
  getManualUpdate,
  getShouldUseSystemTimezone,
} from './selectors'

// The screen that the user returns to is drawn first.
const OFFER_DELAY = 900

/** Whether the home zone goes with the phone's, as long as the user has chosen none. */
export function* followsPhone(): Steps<boolean> {
  return !buildSettings.IS_E2E_ENV && !(yield* select(getManualUpdate))
}

function* offerUnlessSettled(): Steps {
  yield* put(setNewSuggestedTimezone(getTimezone()))
  if (!(yield* select(getIsSettledHere))) yield* put(setCurrentModal('TIMEZONE_MODAL'))
}

type AccountRead = ActionOf<
  typeof getUserDetailsRequest.succeeded | typeof getUserProjectsRequest.succeeded
>

/** Home is where the account is. When another phone has moved it, the doses may have gone along. */
function* followAccount(answer: AccountRead): Steps {
  const home = yield* select(getCurrentTimezone)
  const zone = answer.response.data.timezone || null
  if (zone === home || !isNewsOf('timezone', answer, yield* select(getAccountNews))) return
  yield* put(setCurrentTimezone(zone))
  // After a sign-in, medications and schedule are being fetched anyway.
  if (!home) return
  yield* put(getAllMedicationsRequest(IN_BACKGROUND))
  yield* getScheduledEvents()
}

function* onCheckTimezone(): Steps {
  // A question that was left open may name a zone that the phone has left.
  yield* put(setNewSuggestedTimezone(getTimezone()))
  const hasMedications = (yield* select(getAllMedications)).length > 0
  if (!hasMedications || !(yield* followsPhone())) return
  const isPatient =
    (yield* select(getIsAuthenticated)) && (yield* select(getCancerTypes)).length > 0
  if (!isPatient) return yield* put(setCurrentTimezone(getTimezone()))

  const isHomeKnown = !!(yield* select(getCurrentTimezone))
  if (!isHomeKnown || !(yield* select(getShouldUseSystemTimezone))) return
  // Without a connection no answer could be saved, and each return would ask again.
  if ((yield* select(getIsSettledHere)) || !(yield* call(isConnected))) return
  yield delay(OFFER_DELAY)
  // Meanwhile the user may have left. The offer comes with the medications, which tell where the doses are.
  if (yield* select(getIsAuthenticated)) yield* put(getAllMedicationsRequest(IN_BACKGROUND))
}

/** Without medications there are no doses to ask about, and the first shall be due as it is typed. */
function* moveHomeUnasked(zone: string): Steps {
  if (zone === (yield* select(getCurrentTimezone))) return
  yield* put(setCurrentTimezone(zone))
  yield* put(patchUserDataRequest({ ...IN_BACKGROUND, timezone: zone, silent: true }))
}

function* onGetAllMedicationsSuccess(
  answer: ActionOf<typeof getAllMedicationsRequest.succeeded>,
): Steps {
  // A later answer may know of a medication that has just been added.
  if (isOvertaken(answer) || !(yield* followsPhone())) return
  if (answer.response.data.length === 0) return yield* moveHomeUnasked(getTimezone())
  // An account that could not be read may well be at home here.
  const isHomeUnknown =
    !(yield* select(getCurrentTimezone)) && (yield* select(getAccountNews)).readAt === 0
  if (!isHomeUnknown) yield* offerUnlessSettled()
}

function* confirmMove(): Steps {
  yield* put(setCurrentModal('TIMEZONE_CHANGE_CONFIRMATION_MODAL'))
  yield* getScheduledEvents()
}

function* onPatchUserDataSuccess({
  payload: { timezone, keepTimezone, silent },
}: ActionOf<typeof patchUserDataRequest.succeeded>): Steps {
  if (!timezone) return
  if (keepTimezone) return yield* put(patchUpdateScheduleRequest())
  if (silent) return yield* put(reloadTodaySchedule())
  yield* confirmMove()
}

/** The answer may have been lost after the account had moved. What is still to be done is asked again. */
function* onPatchUserDataFailed({ payload }: ActionOf<typeof patchUserDataRequest.failed>): Steps {
  if (!payload.keepTimezone) return
  yield* sendAndWait(getUserProjectsRequest(IN_BACKGROUND))
  yield* put(getAllMedicationsRequest(IN_BACKGROUND))
}

function* onScheduleAdjusted(): Steps {
  yield* confirmMove()
  const missed = yield* select(getTzChangeMissedMedications)
  if (missed.length > 0) yield* put(setModal('MISSED_MEDICATIONS_MODAL'))
}

/** Only the answer may be lost: the medications tell whether the doses have moved. */
function* onAdjustmentFailed(): Steps {
  // If that fails too, the next return looks again.
  if (!(yield* sendAndWait(getAllMedicationsRequest(IN_BACKGROUND)))) return
  // What follows says itself what has happened, and would be covered by the message of the failure.
  yield* put(clearToastNotification())
  if (yield* select(getIsAdjustmentOwed)) yield* put(setCurrentModal('TIMEZONE_MODAL'))
  else yield* confirmMove()
}

export function* timezoneSaga(): Steps {
  yield* onEvery([getUserDetailsRequest.succeeded, getUserProjectsRequest.succeeded], followAccount)
  yield* onEvery(checkTimezone, onCheckTimezone)
  yield* onEvery(getAllMedicationsRequest.succeeded, onGetAllMedicationsSuccess)
  yield* onEvery(patchUserDataRequest.succeeded, onPatchUserDataSuccess)
  yield* onEvery(patchUserDataRequest.failed, (failure) =>
    whileSignedIn(onPatchUserDataFailed(failure)),
  )
  yield* onEvery(patchUpdateScheduleRequest.succeeded, onScheduleAdjusted)
  yield* onEvery(patchUpdateScheduleRequest.failed, () => whileSignedIn(onAdjustmentFailed()))
}
