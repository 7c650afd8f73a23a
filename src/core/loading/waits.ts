import { signinRequest } from '@/accounts/authentication/requests'
import { signupRequest } from '@/accounts/signUp/requests'
import { getUserDetailsRequest } from '@/accounts/user/requests'
import { getSingleArticleRequest } from '@/content/articles/requests'
import {
  addMedicationRequest,
  deleteAppointmentRequest,
  deleteMedicationRequest,
  editAppointmentRequest,
  editMedicationRequest,
  editNextCycleStartDateRequest,
  submitAddAppointmentRequest,
} from '@/schedule/carePlan/requests'
import { getScheduleEventsRequest } from '@/schedule/events/requests'
import { getLogsRequest } from '@/tracking/log/requests'
import {
  submitLogActivityRequest,
  submitLogFeelingRequest,
  submitLogSleepRequest,
  submitLogSymptomRequest,
  submitLogTemperatureRequest,
  submitLogWeightRequest,
} from '@/tracking/log/submitRequests'
import { requestEndedWithoutAnswer } from '../requests/actions'
import { steeringOf } from '../requests/steering'
import type { RequestAction } from '../requests/types'
import { switchOffLoadingManually, switchOnLoadingManually } from './actions'

/** The name under which a request stands in the spinner's list. */
export const waitNameOf = ({ type }: { type: string }) => type.replace(/_REQUEST$/, '')

const requestsBehindSpinner = [
  signinRequest,
  signupRequest,
  getUserDetailsRequest,
  getSingleArticleRequest,
  addMedicationRequest,
  editMedicationRequest,
  deleteMedicationRequest,
  editNextCycleStartDateRequest,
  submitAddAppointmentRequest,
  editAppointmentRequest,
  deleteAppointmentRequest,
  getScheduleEventsRequest,
  getLogsRequest,
  submitLogActivityRequest,
  submitLogSymptomRequest,
  submitLogFeelingRequest,
  submitLogTemperatureRequest,
  submitLogWeightRequest,
  submitLogSleepRequest,
]
const counted = new Set(requestsBehindSpinner.map(waitNameOf))

function countedName(type: string, ending: RegExp) {
  const name = type.replace(ending, '')
  return name !== type && counted.has(name) ? name : undefined
}

/** What the user waits for from this action on, if anything. */
export function getStartedWait(action: RequestAction) {
  const { type } = action
  if (type === switchOnLoadingManually.type) return type
  return steeringOf(action).isBackgroundAction ? undefined : countedName(type, /_REQUEST$/)
}

/** What the user no longer waits for after this action, if anything. */
export function getEndedWait(action: RequestAction) {
  if (switchOffLoadingManually.match(action)) return switchOnLoadingManually.type
  if (requestEndedWithoutAnswer.match(action)) {
    return countedName(action.payload.type, /_REQUEST$/)
  }
  return countedName(action.type, /_(SUCCESS|FAILED)$/)
}
