import { openSleepCourse } from '@/content/courses/actions'
import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { createErrorAction } from '@/core/errors/actions'
import { Route } from '@/core/navigation/routes'
import { endOfDeletion } from '@/core/requests/endOfDeletion'
import { sendAndWait } from '@/core/requests/sendAndWait'
import { IN_BACKGROUND } from '@/core/requests/steering'
import {
  areNumbersSwapped,
  getBloodPressureType,
} from '../vitalSigns/bloodPressure/bloodPressureType'
import { resetStepsToLogError, saveBloodPressure } from './actions'
import { followForm, reloadDay } from './dayEffects'
import { deleteLogRequest } from './requests'
import {
  submitLogActivityRequest as activity,
  submitLogBloodPressureRequest as bloodPressure,
  submitLogFeelingRequest as feeling,
  submitLogSleepRequest as sleep,
  submitLogStepsRequest as steps,
  submitLogTemperatureRequest as temperature,
  submitLogWeightRequest as weight,
} from './submitRequests'
import { saveWatched } from './warningEffects'

function* onActivityLogged({ payload }: ActionOf<typeof activity.succeeded>): Steps {
  yield* trackEvent('activityLoggedSuccessfully', { 'Activity ID': payload.logTypeId })
  yield* followForm(payload.date, Route.LogSteps, Route.LogActivity, Route.LogStepsManually)
}

function* onFeelingLogged({ payload }: ActionOf<typeof feeling.succeeded>): Steps {
  yield* trackEvent(
    payload.isModal ? 'feelingLoggedSuccessfullyModal' : 'feelingLoggedSuccessfully',
  )
  yield* reloadDay({ failsQuietly: true, isWaitedFor: payload.isWaitedFor })
}

function* onTemperatureLogged({ payload }: ActionOf<typeof temperature.succeeded>): Steps {
  yield* trackEvent('temperatureLoggedSuccessfully')
  yield* followForm(payload.date, Route.TemperatureLogsList, Route.LogTemperature)
}

function* onWeightLogged({ payload }: ActionOf<typeof weight.succeeded>): Steps {
  yield* trackEvent('weightLoggedSuccessfully')
  yield* followForm(payload.date, Route.WeightLogsList, Route.LogWeight)
}

function* onSleepLogged({ payload }: ActionOf<typeof sleep.succeeded>): Steps {
  yield* trackEvent('sleepLoggedSuccessfully')
  yield* followForm(payload.date, Route.SleepLogsList, Route.LogSleep)
  // The course waits until here, so that a night that could not be saved stays on its form.
  if (payload.shouldNavigate === false) yield* put(openSleepCourse())
}

function* onBloodPressureEntered(reading: ActionOf<typeof saveBloodPressure>): Steps {
  const entered = reading.payload.value
  // Nobody knows whether such a reading is low or high.
  if (areNumbersSwapped(entered)) {
    yield* put(createErrorAction('app.logs.logBloodPressure.errors.invalidNumbers'))
    return
  }
  const isDangerous = getBloodPressureType(entered.diastolic, entered.systolic) !== ''
  yield* saveWatched(
    { form: 'logBloodPressure', entered, isDangerous },
    sendAndWait(bloodPressure(reading.payload)),
  )
}

function* onBloodPressureLogged({ payload }: ActionOf<typeof bloodPressure.succeeded>): Steps {
  yield* trackEvent('bloodPressureLoggedSuccessfully')
  yield* followForm(payload.date, Route.BloodPressureLogsList, Route.LogBloodPressure)
}

function* onStepsSent(): Steps {
  yield* trackEvent('stepsLoggedSuccessfully')
  yield* reloadDay(IN_BACKGROUND)
  yield* put(resetStepsToLogError())
}

function* onLogDeleted({ payload }: ActionOf<typeof deleteLogRequest>): Steps {
  yield* trackEvent('logDeletedSuccessfully', { 'Log ID': payload.logId })
  yield* reloadDay()
}

/** It may have been carried out: the list tells whether the log is still there. */
const onDeletionFailed = () => reloadDay(IN_BACKGROUND)

export function* submitLogSaga(): Steps {
  yield* onEvery(activity.succeeded, onActivityLogged)
  yield* onEvery(feeling.succeeded, onFeelingLogged)
  yield* onEvery(temperature.succeeded, onTemperatureLogged)
  yield* onEvery(weight.succeeded, onWeightLogged)
  yield* onEvery(sleep.succeeded, onSleepLogged)
  yield* onEvery(saveBloodPressure, onBloodPressureEntered)
  yield* onEvery(bloodPressure.succeeded, onBloodPressureLogged)
  yield* onEvery(steps.succeeded, onStepsSent)
  yield* onEvery(endOfDeletion(deleteLogRequest), onLogDeleted)
  yield* onEvery(deleteLogRequest.failed, onDeletionFailed)
}
