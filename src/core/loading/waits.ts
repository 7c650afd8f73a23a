import { requestEndedWithoutAnswer } from '../requests/actions'
import type { RequestAction, Steering } from '../requests/types'
import { switchOffLoadingManually, switchOnLoadingManually } from './actions'

// The requests that the user waits for behind the spinner.
const counted = new Set([
  'SIGNIN',
  'SIGNUP',
  'GET_SINGLE_ARTICLE',
  'ADD_MEDICATION',
  'SUBMIT_ADD_APPOINTMENT',
  'EDIT_MEDICATION',
  'EDIT_APPOINTMENT',
  'GET_USER_DETAILS',
  'EDIT_NEXT_CYCLE_START_DATE',
  'GET_LOGS',
  'SUBMIT_LOG_ACTIVITY',
  'SUBMIT_LOG_SYMPTOM',
  'SUBMIT_LOG_FEELING',
  'SUBMIT_LOG_TEMPERATURE',
  'SUBMIT_LOG_WEIGHT',
  'SUBMIT_LOG_SLEEP',
  'DELETE_APPOINTMENT',
  'DELETE_MEDICATION',
  'GET_SCHEDULE_EVENTS',
])

function countedName(type: string, ending: RegExp) {
  const name = type.replace(ending, '')
  return name !== type && counted.has(name) ? name : undefined
}

/** What the user waits for from this action on, if anything. */
export function getStartedWait({ type, payload }: RequestAction) {
  if (type === switchOnLoadingManually.type) return type
  const isInBackground = (payload as Steering | undefined)?.isBackgroundAction
  return isInBackground ? undefined : countedName(type, /_REQUEST$/)
}

/** What the user no longer waits for after this action, if anything. */
export function getEndedWait(action: RequestAction) {
  if (switchOffLoadingManually.match(action)) return switchOnLoadingManually.type
  if (requestEndedWithoutAnswer.match(action)) {
    return countedName(action.payload.type, /_REQUEST$/)
  }
  return countedName(action.type, /_(SUCCESS|FAILED)$/)
}
