import { onEvery } from '../../core/effects/listeners'
import { put, select } from '../../core/effects/steps'
import type { Steps } from '../../core/effects/steps'
import { switchOffLoadingManually } from '../../core/loading/actions'
import { globalNavigate } from '../../core/navigation/globalNavigation'
import { StackNavigatorRoute } from '../../core/navigation/routes'
import { crashReporting } from '../../platform/crashReporting'
import { logUserOut } from '../authentication/actions'
import { setDefaultUnitsSet } from '../user/actions'
import {
  getUserDetailsRequest,
  setUserTemperatureUnitRequest,
  setUserWeightUnitRequest,
} from '../user/requests'
import { getDefaultUnitsSet, getIsEmployee, getUserEmail, getUserId } from '../user/selectors'
import type { CurrentUserRecord } from '../user/types'
import { defaultUnitsOf } from '../user/units'

type DetailsArrived = ReturnType<typeof getUserDetailsRequest.succeeded>
type DetailsFailed = ReturnType<typeof getUserDetailsRequest.failed>

/** A unit that the user chose, here or on another phone, is never replaced. */
function* setMissingUnits({ territory, weightUnit, temperatureUnit }: CurrentUserRecord): Steps {
  if (yield* select(getDefaultUnitsSet)) return
  const defaults = defaultUnitsOf(territory?.code)
  if (!weightUnit) yield* put(setUserWeightUnitRequest({ id: defaults.weightUnit }))
  if (!temperatureUnit) yield* put(setUserTemperatureUnitRequest({ id: defaults.temperatureUnit }))
  yield* put(setDefaultUnitsSet(true))
}

function* identifyToCrashReporting(): Steps {
  const isEmployee = yield* select(getIsEmployee)
  const id = yield* select(getUserId)
  crashReporting.setUser(
    isEmployee ? { email: yield* select(getUserEmail) } : { id: String(id ?? '') },
  )
}

/** Decides where a user lands once the app knows who the user is. */
function* onGetUserDetailsSuccess({ response }: DetailsArrived): Steps {
  yield* setMissingUnits(response.data)
  globalNavigate(StackNavigatorRoute.BottomTabs)
  yield* identifyToCrashReporting()
  yield* put(switchOffLoadingManually())
}

function* onGetUserDetailsFailed({ payload }: DetailsFailed): Steps {
  if (payload?.isFreshStart) yield* put(logUserOut())
  else globalNavigate(StackNavigatorRoute.BottomTabs)
}

export function* completeProfileSaga(): Steps {
  yield* onEvery(getUserDetailsRequest.succeeded, onGetUserDetailsSuccess)
  yield* onEvery(getUserDetailsRequest.failed, onGetUserDetailsFailed)
}
