import { getIsAuthenticated } from '@/accounts/user/selectors'
import { onEachInTurn, onEvery } from '@/core/effects/listeners'
import { call, put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { setCurrentModal } from '@/core/modals/actions'
import { setHealthAppPermission, setIsAuthenticatingFitBit } from '@/core/permissions/actions'
import { fitBitKey } from '@/core/permissions/healthApps'
import { endOfRun } from '@/core/requests/runs'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { logUserOut } from '@/core/signIn/actions'
import { openAuthorisationPage } from '@/platform/authorisationPage'
import { crashReporting } from '@/platform/crashReporting'
import {
  authorizeFitBitRequest,
  fetchDataFromFitBitRequest,
  getLogTypesRequest,
} from '../../log/requests'
import { authorizeFitBit, fitbitLinkOpened } from './actions'
import { getAuthorisationAddress, readFitbitAnswer } from './authorisation'
import { awaitCode, isCodeAwaited, stopAwaitingCode } from './awaitedCode'

function* openConsentPage(): Steps {
  try {
    const address = getAuthorisationAddress(yield* call(awaitCode))
    if (!address) throw new Error('This build has no settings for Fitbit')
    yield* call(openAuthorisationPage, address)
  } catch (error) {
    // eslint-disable-next-line no-console -- a build without crash reporting tells it nowhere else
    console.log('Error processing linking')
    crashReporting.captureException(error, { level: 'warning', tags: { flow: 'FirBit auth' } })
    yield* call(stopAwaitingCode)
  }
}

function* passCodeOn({ payload }: ActionOf<typeof fitbitLinkOpened>): Steps {
  const { code, state } = readFitbitAnswer(payload.link)
  if (!code || !(yield* call(isCodeAwaited, state))) return
  yield* call(stopAwaitingCode)
  if (yield* select(getIsAuthenticated)) yield* put(authorizeFitBitRequest({ code }))
}

function* onCodeAccepted(): Steps {
  yield* put(setHealthAppPermission({ application: fitBitKey, permissionState: 'GRANTED' }))
  yield* put(fetchDataFromFitBitRequest())
}

function* onCodeRefused(): Steps {
  yield* put(setHealthAppPermission({ application: fitBitKey, permissionState: 'DECLINED' }))
  yield* put(setCurrentModal('FITBIT_ERROR_MODAL'))
}

const showPulledSteps = () => put(getLogTypesRequest({ fetchLogs: true, ...IN_BACKGROUND }))

export function* fitbitSaga(): Steps {
  yield* onEvery(authorizeFitBit, openConsentPage)
  yield* onEachInTurn(fitbitLinkOpened, passCodeOn)
  yield* onEvery(logUserOut, () => call(stopAwaitingCode))
  yield* onEvery(authorizeFitBitRequest, () => put(setIsAuthenticatingFitBit(true)))
  yield* onEvery(endOfRun(authorizeFitBitRequest), () => put(setIsAuthenticatingFitBit(false)))
  yield* onEvery(authorizeFitBitRequest.succeeded, onCodeAccepted)
  yield* onEvery(authorizeFitBitRequest.failed, onCodeRefused)
  yield* onEvery(fetchDataFromFitBitRequest.succeeded, showPulledSteps)
}
