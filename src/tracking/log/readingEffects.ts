import { changeUnits } from '@/accounts/user/actions'
import {
  getUserProjectsRequest,
  setUserTemperatureUnitRequest,
  setUserWeightUnitRequest,
} from '@/accounts/user/requests'
import {
  getAreUnitsUncertain,
  getIsNewsAwaited,
  getSelectedTemperatureUnit,
  getSelectedWeightUnit,
} from '@/accounts/user/selectors'
import { onEvery } from '@/core/effects/listeners'
import { put, select, takeFirst } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { createTurns } from '@/core/effects/turns'
import { behindSpinner } from '@/core/loading/behindSpinner'
import { endOfLatestRun } from '@/core/requests/runs'
import { sendAndWait } from '@/core/requests/sendAndWait'
import { whileSignedIn } from '@/core/signIn/whileSignedIn'
import { convertTemperature } from '../vitalSigns/temperature/conversion'
import { isNormalTemperature } from '../vitalSigns/temperature/normalRange'
import { convertWeight } from '../vitalSigns/weight/conversion'
import { saveTemperature, saveWeight } from './actions'
import { submitLogTemperatureRequest, submitLogWeightRequest } from './submitRequests'
import type { SavedLog } from './types'
import { saveWatched } from './warningEffects'

/**
 * Only the account knows its units after a change without a clear answer. Another phone may have
 * changed them too, which an answer that is still due would tell.
 */
function* clearUpUnits(failsQuietly = false): Steps {
  const isUncertain = yield* select(getAreUnitsUncertain)
  if (!isUncertain && !(yield* select(getIsNewsAwaited))) return
  // What is sent all the same must not seem to have failed.
  yield* put(getUserProjectsRequest({ failsQuietly: failsQuietly || !isUncertain }))
  yield* takeFirst(endOfLatestRun(getUserProjectsRequest))
}

function* sendUnits({ payload }: ActionOf<typeof changeUnits>): Steps {
  const { units, failsQuietly } = payload
  const { temperatureUnit, weightUnit } = units
  if (weightUnit) yield* sendAndWait(setUserWeightUnitRequest({ id: weightUnit, failsQuietly }))
  if (temperatureUnit)
    yield* sendAndWait(setUserTemperatureUnitRequest({ id: temperatureUnit, failsQuietly }))
  // Whoever asked for the change has been told of its failure.
  yield* clearUpUnits(true)
}

type TemperatureEntered = ActionOf<typeof saveTemperature>

function* sendTemperature({ payload }: TemperatureEntered): Steps<SavedLog[] | undefined> {
  yield* clearUpUnits()
  if (yield* select(getAreUnitsUncertain)) return undefined
  const { unit, value, ...reading } = payload
  const { id } = yield* select(getSelectedTemperatureUnit)
  const inAccountUnit = unit === id ? value : convertTemperature(value, unit, id)
  return yield* sendAndWait(submitLogTemperatureRequest({ ...reading, value: inAccountUnit }))
}

function* sendWeight({ payload }: ActionOf<typeof saveWeight>): Steps {
  yield* clearUpUnits()
  if (yield* select(getAreUnitsUncertain)) return
  const { unit, value, ...reading } = payload
  const { id } = yield* select(getSelectedWeightUnit)
  const inAccountUnit = convertWeight(value, unit)[id].value
  yield* sendAndWait(submitLogWeightRequest({ ...reading, value: inAccountUnit }))
}

/**
 * The account stores a reading in the unit that it has at that moment. So readings and changes of
 * the units are sent one after the other.
 */
export function* readingsSaga(): Steps {
  const inTurn = createTurns()
  const sendInTurn = <Result>(steps: Steps<Result>) => whileSignedIn(inTurn(steps))

  yield* onEvery(changeUnits, function* (change) {
    yield* sendInTurn(sendUnits(change))
    change.payload.onEnd?.()
  })
  yield* onEvery(saveTemperature, (reading) => {
    const { value, unit } = reading.payload
    const isDangerous = !isNormalTemperature(value, unit)
    const saving = sendInTurn(sendTemperature(reading))
    return behindSpinner(
      saveWatched({ form: 'logTemperature', entered: { value, unit }, isDangerous }, saving),
    )
  })
  yield* onEvery(saveWeight, (reading) => behindSpinner(sendInTurn(sendWeight(reading))))
}
