import { requestEndedWithoutAnswer } from '../requests/actions'
import { requestNameOf, rulesOf } from '../requests/defineRequest'
import { steeringOf } from '../requests/steering'
import type { RequestAction } from '../requests/types'
import { switchOffLoadingManually, switchOnLoadingManually } from './actions'

/** The wait that a request's start or end is about, if the user waits for it at all. */
function nameIfWaitedFor(action: RequestAction) {
  const isWaitedFor = steeringOf(action).isWaitedFor ?? rulesOf(action).isWaitedFor
  return isWaitedFor ? requestNameOf(action) : undefined
}

export const isRequest = ({ type }: RequestAction) => type.endsWith('_REQUEST')

/** What names the request that an action ends, if it ends one. */
export function endedRequestOf(action: RequestAction) {
  if (requestEndedWithoutAnswer.match(action)) return action.payload
  return /_(SUCCESS|FAILED)$/.test(action.type) ? action : undefined
}

/** What the user waits for from this action on, if anything. */
export function getStartedWait(action: RequestAction) {
  if (switchOnLoadingManually.match(action)) return switchOnLoadingManually.type
  return isRequest(action) ? nameIfWaitedFor(action) : undefined
}

/** What the user no longer waits for after this action, if anything. */
export function getEndedWait(action: RequestAction) {
  if (switchOffLoadingManually.match(action)) return switchOnLoadingManually.type
  const ended = endedRequestOf(action)
  return ended && nameIfWaitedFor(ended)
}
