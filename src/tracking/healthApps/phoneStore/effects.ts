import { race } from 'redux-saga/effects'

import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { call, put, takeFirst } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { createInfoAction } from '@/core/errors/actions'
import { setHealthAppPermission } from '@/core/permissions/actions'
import type { PermissionState } from '@/core/permissions/types'
import { logUserOut } from '@/core/signIn/actions'
import { buildSettings } from '@/platform/buildSettings'
import { crashReporting } from '@/platform/crashReporting'
import { getHealthStore } from '@/platform/healthStore'
import { nativeHealthKitKey } from '@/platform/healthStore/nativeStore'
import { appleHealthKitErrors, googleFitErrors } from '@/platform/healthStore/types'
import { openLink } from '@/platform/links'
import { connectHealthStore, connectHealthStoreFailed, disconnectHealthStore } from './actions'
import { asError, checkIfStepsAreLogged, NO_DATA } from './reading'

const REFUSALS = [googleFitErrors.AUTH_CANCELLED, appleHealthKitErrors.genericError]

const setState = (permissionState: PermissionState) =>
  put(setHealthAppPermission({ application: nativeHealthKitKey, permissionState }))

function reportInTestBuilds(failure: unknown) {
  const { ENV_NAME } = buildSettings
  if (ENV_NAME === 'Beta' || ENV_NAME === 'Alpha') crashReporting.captureException(asError(failure))
}

function* onStoreAbsent(): Steps {
  const { storePage } = getHealthStore()
  yield* setState('DECLINED')
  yield* trackEvent('healthKitIsNotAvailable')
  if (storePage) yield* call(openLink, storePage)
}

function* explainFailure({ message }: Error): Steps {
  if (REFUSALS.includes(message)) {
    yield* setState('DECLINED')
    getHealthStore().openHealthKitApp().catch(reportInTestBuilds)
  } else if (message === NO_DATA) {
    yield* setState('DECLINED')
    yield* put(createInfoAction('app.settings.connectedDevicesAndApps.noData'))
  } else {
    yield* put(connectHealthStoreFailed())
  }
}

function* connect(): Steps {
  try {
    const store = getHealthStore()
    if (!(yield* call(store.isHealthKitAvailable))) return yield* onStoreAbsent()
    yield* call(store.initializeHealthKit)
    yield* call(checkIfStepsAreLogged, Date.now())
    yield* setState('GRANTED')
  } catch (failure) {
    reportInTestBuilds(failure)
    yield* explainFailure(asError(failure))
  }
}

/** A store that answers late must not undo what the user has done since. */
function* onConnect({ payload }: ActionOf<typeof connectHealthStore>): Steps {
  yield race([connect(), takeFirst(disconnectHealthStore, logUserOut)])
  payload.onEnd()
}

function* onDisconnect(): Steps {
  yield* setState('DECLINED')
  getHealthStore().disconnectHealthKit().catch(reportInTestBuilds)
}

export function* healthStoreSaga(): Steps {
  yield* onEvery(connectHealthStore, onConnect)
  yield* onEvery(disconnectHealthStore, onDisconnect)
}
