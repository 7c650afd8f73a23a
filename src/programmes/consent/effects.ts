import { firstScreenOf } from '@/accounts/firstScreen/firstScreen'
import { setKelbrinModalVisible } from '@/accounts/user/actions'
import { getUserProjectsRequest } from '@/accounts/user/requests'
import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { closeModal, setCurrentModal } from '@/core/modals/actions'
import { globalNavigate, globalNavigateIn } from '@/core/navigation/globalNavigation'
import { openTab } from '@/core/navigation/openTab'
import { Route, StackNavigatorRoute as Stack } from '@/core/navigation/routes'
import type { PlainRoute } from '@/core/navigation/types'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { allowBranchNavigation } from '@/notifications/links/actions'
import { onLinkTo } from '@/notifications/links/targetEffects'
import { clearProgramInvite } from '../actions'
import { consentToProgramRequest, getPendingProgramRequest } from '../requests'
import {
  getCheckedProgram,
  getPendingConsentPrograms,
  getProgramConsentRequired,
} from '../selectors'

type ConsentSaved = ActionOf<typeof consentToProgramRequest.succeeded>
type ConsentNotSaved = ActionOf<typeof consentToProgramRequest.failed>
type ProjectsArrived = ActionOf<typeof getUserProjectsRequest.succeeded>

/** The next screen shows what the answer has changed, so it waits for the projects. */
const leadOnTo = (navigate: PlainRoute) =>
  put(getUserProjectsRequest({ navigate, isWaitedFor: true }))

function* onConsentToProgramSuccess({ payload: { consentGiven, programId } }: ConsentSaved): Steps {
  const eventName = consentGiven ? 'consentedToProgram' : 'consentedDeniedToProgram'
  yield* trackEvent(eventName, { 'Program ID': programId })
  yield* leadOnTo(consentGiven ? Route.Programme : Stack.Dashboard)
}

/** A code that the backend refuses must not hold the user on a screen without a way back. */
function* onConsentToProgramFailed({ payload }: ConsentNotSaved): Steps {
  const eventName = payload.consentGiven
    ? 'consentedGivenToProgramFailed'
    : 'consentedDeniedToProgramFailed'
  yield* trackEvent(eventName, { 'Program ID': payload.programId })
  yield* leadOnTo(Stack.Dashboard)
}

function* open(target: PlainRoute): Steps {
  if (target === Route.Programme) {
    globalNavigateIn(Stack.Settings, target, { navigateFromConsentMessage: true })
  } else openTab(Stack.Dashboard)
  // For a user who was asked at the sign-in, this is the way into the app.
  yield* put(allowBranchNavigation())
}

function* onGetUserProjectsSuccessAfterConsent({ payload, response }: ProjectsArrived): Steps {
  if (!payload?.navigate) return
  // As at a start of the app: a programme may need to know more of a patient.
  if (firstScreenOf(response.data) === 'diagnosisDetails') globalNavigate(Route.DiagnosisDetails)
  else yield* open(payload.navigate)
  yield* put(clearProgramInvite())
  yield* put(getPendingProgramRequest(IN_BACKGROUND))
}

function* onGetPendingProgramSuccess(): Steps {
  if (yield* select(getProgramConsentRequired)) return
  const checked = yield* select(getCheckedProgram)
  const pending = yield* select(getPendingConsentPrograms)
  const isInvited = pending.length > 0 || (checked && checked.name)
  const show = isInvited ? setCurrentModal : closeModal
  yield* put(show('SUCCESS_INVITE_CODE_MODAL'))
}

export function* programConsentSaga(): Steps {
  yield* onEvery(consentToProgramRequest.succeeded, onConsentToProgramSuccess)
  yield* onEvery(consentToProgramRequest.failed, onConsentToProgramFailed)
  yield* onEvery(getUserProjectsRequest.succeeded, onGetUserProjectsSuccessAfterConsent)
  yield* onEvery(getPendingProgramRequest.succeeded, onGetPendingProgramSuccess)
}

export const kelbrinConsentLinkSaga = () =>
  onLinkTo('kelbrin', () => put(setKelbrinModalVisible(true)))
