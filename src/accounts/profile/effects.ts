import { setAvailableCourses } from '@/content/courses/actions'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { globalIsAt, globalNavigate } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import type { PlainRoute } from '@/core/navigation/types'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { startTutorial } from '@/dashboard/tutorial/effects'
import { allowBranchNavigation } from '@/notifications/links/actions'
import { MixpanelTracker } from '@/platform/eventAnalytics'
import { getIsProgramInvitePending } from '@/programmes/selectors'
import { getAllQuestionnairesRequest } from '@/questionnaires/requests'
import { setReadyToShowBiometricsModal } from '../biometrics/actions'
import { followAddress } from '../tokens/effects'
import { isNewsOf } from '../user/accountNews'
import {
  setHasNoActiveTreatments,
  setUserSelectedRole,
  submitUserSelectedRole,
} from '../user/actions'
import { getUserDetailsRequest, getUserProjectsRequest } from '../user/requests'
import {
  getAccountNews,
  getIsAuthenticated,
  getIsEmployee,
  getUserFirstName,
} from '../user/selectors'
import type { CurrentUserRecord, UserRole } from '../user/types'
import { resetCompleteProfileData, setCompleteProfileData, setIsProfileCompleted } from './actions'
import { entersApp } from './entersApp'
import { applyTerritoryLocale } from './localeEffects'
import { profileOf } from './profileOf'
import { submitUserProfileRequest } from './requests'
import { userProperties } from './userProperties'

type ProfileSaved = ActionOf<typeof submitUserProfileRequest.succeeded>
type ProfileRefused = ActionOf<typeof submitUserProfileRequest.failed>
type AccountRead = ActionOf<
  typeof getUserDetailsRequest.succeeded | typeof getUserProjectsRequest.succeeded
>
type RoleChosen = ActionOf<typeof submitUserSelectedRole>

/** Where a signed-in user without a role chooses one. */
export const openRoleChoice = () =>
  globalNavigate(Route.SelectRoleInviteFlow, { isInviteFlow: true })

/** Shows what another phone has changed, unless the answer is older than what was saved here. */
export function* followProfile(answer: AccountRead): Steps {
  const news = yield* select(getAccountNews)
  if (isNewsOf('profile', answer, news))
    yield* put(setCompleteProfileData(profileOf(answer.response.data)))
}

/** Brings the answered questionnaires and the event analytics up to date with the account. */
export function* followRecord(record: CurrentUserRecord): Steps {
  const isEmployee = yield* select(getIsEmployee)
  const firstName = yield* select(getUserFirstName)
  MixpanelTracker.set(userProperties(record, { isEmployee, firstName, now: new Date() }))
  yield* put(getAllQuestionnairesRequest(IN_BACKGROUND))
}

/** Only a patient has a diagnosis to complete. */
function* startProfileOf(role: UserRole): Steps {
  if (role !== 'PATIENT') yield* put(resetCompleteProfileData())
  yield* put(setIsProfileCompleted(role !== 'PATIENT'))
}

/** The answer may come when the user has left the form by the tabs, and is busy elsewhere. */
const isFormLeft = (nextScreen: PlainRoute) =>
  nextScreen === Route.SettingsRoot &&
  !globalIsAt(Route.SettingsAccountDetails, Route.SettingsCancerAndPersonalDetails)

function* openNextScreen(nextScreen: PlainRoute): Steps {
  if (isFormLeft(nextScreen)) return
  if (nextScreen === StackNavigatorRoute.Dashboard) yield* put(setHasNoActiveTreatments())

  if (entersApp(nextScreen)) yield* startTutorial()
  globalNavigate(nextScreen)
  if (entersApp(nextScreen)) yield* put(allowBranchNavigation())
}

function* submitUserProfileSuccess({ payload, response: { data } }: ProfileSaved): Steps {
  yield* followAddress(data.email)
  yield* applyTerritoryLocale(data)
  if (payload.userRole) yield* startProfileOf(payload.userRole)
  if (payload.nextScreen) yield* openNextScreen(payload.nextScreen)
  if (payload.isProfileCompleted) yield* put(setIsProfileCompleted(true))
  yield* put(setCompleteProfileData(profileOf(data)))
  yield* followRecord(data)
  yield* put(setAvailableCourses(data.availableCourses ?? {}))
  yield* put(setReadyToShowBiometricsModal(true))
}

/** A role that could not be saved is chosen again: without one there is no way into the app. */
function* submitUserProfileFailed({ payload }: ProfileRefused): Steps {
  if (payload.userRole) openRoleChoice()
}

function* screenAfterRole(role: UserRole): Steps<PlainRoute> {
  if (role !== 'PATIENT') return StackNavigatorRoute.Dashboard
  const isInvited = yield* select(getIsProgramInvitePending)
  return isInvited ? Route.OnboardingProgramConsent : Route.DiagnosisDetails
}

function* onSubmitUserRole({ payload: userRole }: RoleChosen): Steps {
  yield* put(setUserSelectedRole({ userRole }))
  if (!(yield* select(getIsAuthenticated))) {
    globalNavigate(Route.SelectCountry)
    return
  }
  const nextScreen = yield* screenAfterRole(userRole)
  yield* put(submitUserProfileRequest({ userRole, nextScreen, isWaitedFor: true }))
}

export function* completeProfileSaga(): Steps {
  yield* onEvery(getUserProjectsRequest.succeeded, followProfile)
  yield* onEvery(submitUserProfileRequest.succeeded, submitUserProfileSuccess)
  yield* onEvery(submitUserProfileRequest.failed, submitUserProfileFailed)
  yield* onEvery(submitUserSelectedRole, onSubmitUserRole)
}
