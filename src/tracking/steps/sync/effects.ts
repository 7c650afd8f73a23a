import { onEachInTurn } from '@/core/effects/listeners'
import { call, put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { whileSignedIn } from '@/core/signIn/whileSignedIn'
import { formatCalendarDate } from '@/core/time/dates'
import type { LogTime } from '@/core/time/logTime'
import { getHealthStore } from '@/platform/healthStore'
import { asError } from '../../healthApps/phoneStore/reading'
import {
  resetDatesToLogSteps,
  resetStepsToLogError,
  setStepsToLogError,
  stepsUpdateNotRequired,
} from '../../log/actions'
import { getStepsLogTypeIds } from '../../log/catalogueSelectors'
import { phoneStepsKey } from '../../log/phoneSteps'
import { getDatesToLogSteps, getPlatformServiceSteps, getShownLogDate } from '../../log/selectors'
import { submitLogStepsRequest } from '../../log/submitRequests'
import { syncSteps } from './actions'
import { isWorthSending, readDayTotals } from './dayTotals'
import type { DayTotal } from './dayTotals'
import { getMayReadSteps } from './selectors'

function* send(totals: DayTotal[], logTypeId: number): Steps {
  const recorded = {
    day: yield* select(getShownLogDate),
    steps: (yield* select(getPlatformServiceSteps)) ?? 0,
  }
  if (!isWorthSending(totals, recorded, formatCalendarDate(Date.now()))) {
    return yield* put(stepsUpdateNotRequired())
  }
  const loggedSteps = totals.map(({ date, value }) => ({ logTypeId, data: { value }, date }))
  yield* put(submitLogStepsRequest({ loggedSteps, ...IN_BACKGROUND }))
}

function* readAndSend(times: LogTime[], logTypeId: number): Steps {
  yield* put(resetStepsToLogError())
  try {
    const store = getHealthStore()
    if (!(yield* call(store.isHealthKitAvailable))) throw new Error('HealthKit not available')
    yield* call(store.resumeHealthKit)
    yield* send(yield* call(readDayTotals, times), logTypeId)
  } catch (failure) {
    yield* put(setStepsToLogError({ error: asError(failure).message }))
  }
}

function* onSyncSteps({ payload: times }: ActionOf<typeof syncSteps>): Steps {
  const logTypeId = (yield* select(getStepsLogTypeIds))[phoneStepsKey]
  if (logTypeId === undefined || !(yield* select(getMayReadSteps))) return
  yield* whileSignedIn(readAndSend(times, logTypeId))
  // A list that came meanwhile waits for its own run.
  if ((yield* select(getDatesToLogSteps)) === times) yield* put(resetDatesToLogSteps())
}

export function* stepsSyncSaga(): Steps {
  yield* onEachInTurn(syncSteps, onSyncSteps)
}
