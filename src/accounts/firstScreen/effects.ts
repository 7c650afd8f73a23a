import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { sendAndWait } from '@/core/requests/sendAndWait'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { logUserOut } from '@/core/signIn/actions'
import { whileSignedIn } from '@/core/signIn/whileSignedIn'
import {
  allowBranchNavigation,
  clearBranchRoutes,
  denyBranchNavigation,
} from '@/notifications/links/actions'
import { getTimezone } from '@/platform/device'
import { getIsProgramInvitePending } from '@/programmes/selectors'
import { setIsProfileCompleted, setSelectedTerritory } from '../profile/actions'
import { followProfile, followRecord, openRoleChoice } from '../profile/effects'
import { followAddress } from '../tokens/effects'
import { changeUnits, submitUserSelectedRole } from '../user/actions'
import { identifyToCrashReporting } from '../user/identity'
import { getUserDetailsRequest, patchUserDataRequest } from '../user/requests'
import { getIsEmployee, getUserEmail, getUserId } from '../user/selectors'
import type { CurrentUserRecord, UserRole } from '../user/types'
import { defaultUnitsOf } from '../user/units'
import { firstScreenOf } from './firstScreen'

type DetailsArrived = ActionOf<typeof getUserDetailsRequest.succeeded>
type DetailsFailed = ActionOf<typeof getUserDetailsRequest.failed>

/** Whoever is in the app already may be busy anywhere by the time of the answer, and stays there. */
const leadsOn = ({ payload }: DetailsArrived | DetailsFailed) => payload?.shouldNavigate !== false

/** A unit that the user chose, here or on another phone, is never replaced. */
function* setMissingUnits({ territory, weightUnit, temperatureUnit }: CurrentUserRecord): Steps {
  if (weightUnit && temperatureUnit) return
  const defaults = defaultUnitsOf(territory?.code)
  const units = {
    ...(!weightUnit && { weightUnit: defaults.weightUnit }),
    ...(!temperatureUnit && { temperatureUnit: defaults.temperatureUnit }),
  }
  yield* put(changeUnits({ units, failsQuietly: true }))
}

function* identify(): Steps {
  identifyToCrashReporting({
    isEmployee: yield* select(getIsEmployee),
    email: yield* select(getUserEmail),
    id: yield* select(getUserId),
  })
}

function* completeAccount(chosenRole?: UserRole | ''): Steps {
  const zone = patchUserDataRequest({
    ...IN_BACKGROUND,
    timezone: getTimezone(),
    silent: true,
  })
  if (!chosenRole) {
    yield* put(zone)
    return openRoleChoice()
  }
  // Of two changes at once, the backend may store or answer the one without the other.
  yield* sendAndWait(zone)
  yield* put(submitUserSelectedRole(chosenRole))
}

/** A link that has waited opens above the tabs, unless it came before the sign-in. */
function* enterApp(asked: DetailsArrived['payload']): Steps {
  const isAfterSignIn = asked?.isAfterAuthenticationFlow
  if (isAfterSignIn) yield* put(clearBranchRoutes())
  globalNavigate(StackNavigatorRoute.BottomTabs)
  const fallbackRoute = isAfterSignIn ? '' : StackNavigatorRoute.Drawer
  yield* put(denyBranchNavigation())
  yield* put(allowBranchNavigation({ fallbackRoute }))
}

function* openFirstScreen({ payload, response: { data } }: DetailsArrived): Steps {
  switch (firstScreenOf(data, yield* select(getIsProgramInvitePending))) {
    case 'selectRole':
      yield* whileSignedIn(completeAccount(payload?.chosenRole))
      return
    case 'programConsent':
      globalNavigate(Route.OnboardingProgramConsent)
      return
    case 'diagnosisDetails':
      globalNavigate(Route.DiagnosisDetails)
      return
    case 'app':
      if (data.userRole !== 'PATIENT' || (data.signupCancerStage && data.gender)) {
        yield* put(setIsProfileCompleted(true))
      }
      yield* enterApp(payload)
  }
}

/** Decides where a user lands once the app knows who the user is. */
function* onGetUserDetailsSuccess(details: DetailsArrived): Steps {
  const record = details.response.data
  yield* followAddress(record.email)
  yield* setMissingUnits(record)
  if (record.territory) yield* put(setSelectedTerritory(record.territory.code))
  yield* followProfile(details)
  yield* followRecord(record)
  if (leadsOn(details)) yield* openFirstScreen(details)
  yield* identify()
}

function* onGetUserDetailsFailed(failure: DetailsFailed): Steps {
  if (!leadsOn(failure)) return
  yield* put(clearBranchRoutes())
  if (failure.payload?.isFreshStart) return yield* put(logUserOut())
  globalNavigate(StackNavigatorRoute.BottomTabs)
  // Reminders and links must still open after a start without a connection.
  yield* put(allowBranchNavigation())
}

export function* firstScreenSaga(): Steps {
  yield* onEvery(getUserDetailsRequest.succeeded, onGetUserDetailsSuccess)
  yield* onEvery(getUserDetailsRequest.failed, onGetUserDetailsFailed)
}
