import { conform, isRecord } from '../conform'
import { RequestError } from './httpClient'
import type { HttpResponse, RequestRules } from './types'

/** The answer as reducers and effects may trust it. Fails on one that they could not use. */
export function soundAnswer(response: HttpResponse, { isSound, fallbacks }: RequestRules) {
  const { data } = response
  const lacksFields = fallbacks && data && !isRecord(data)
  if (lacksFields || isSound?.(data) === false) {
    throw new RequestError('The answer is not what was asked for', response)
  }
  return data ? { ...response, data: conform(data, fallbacks) } : response
}
